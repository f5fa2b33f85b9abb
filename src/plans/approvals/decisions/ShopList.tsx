import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/components/form/Toggle';
import { Icon } from '@/components/icon/Icon';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { font, space, touch } from '@/Themes/tokens';
import { decisionColor } from '../../parts/decisionColor';
import { shopField } from './checks';
import { DecisionNote } from './DecisionNote';
import { Decisions } from './Decisions';
import { isDayEntry, type Request, type SrConfirmShopEntry } from './rows';
import { noteOf } from './ways';

interface Props {
  row: Request;
  turnsArrow?: boolean;
  busy: boolean;
  onEnter: (values: Partial<Request>) => void;
  onExpand: (expandShops: 0 | 1) => void;
}

/** The stores that the employee added to the day or took out of it. */
export function ShopList({ row: { shops, expandShops }, turnsArrow, busy, onEnter, onExpand }: Props) {
  const { surface } = useColors();
  const isOpen = isOn(expandShops);
  const enter = (at: number, values: Partial<SrConfirmShopEntry>) =>
    onEnter({ shops: shops.map((shop, index) => (index === at ? { ...shop, ...values } : shop)) });
  return (
    <View style={[styles.list, { borderColor: surface }]}>
      <Press aria-expanded={isOpen} onPress={() => onExpand(isOpen ? 0 : 1)} style={styles.head}>
        <AppText style={styles.title}>Danh sách cửa hàng</AppText>
        <Icon name={turnsArrow && isOpen ? 'chevron-up' : 'chevron-down'} size={14} />
      </Press>
      {isOpen &&
        shops.map((shop, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a store is identified by its index
          <Shop key={index} shop={shop} index={index} busy={busy} onEnter={(values) => enter(index, values)} />
        ))}
    </View>
  );
}

interface ShopProps {
  shop: SrConfirmShopEntry;
  index: number;
  busy: boolean;
  onEnter: (values: Partial<SrConfirmShopEntry>) => void;
}

function Shop({ shop, index, busy, onEnter }: ShopProps) {
  const colors = useColors();
  const isSwitched = isOn(shop.TypeList, 0);
  const disabled = busy || isOn(shop.isLockConfirm);
  return (
    <View style={[styles.shop, { borderColor: colors.surface }]}>
      {!!shop.statusChangeShop && (
        <AppText style={[styles.title, { color: readable(decisionColor(shop.confirm, colors), colors.light) }]}>
          {shop.statusChangeShop}
        </AppText>
      )}
      {!isDayEntry(shop) && (
        <>
          <View style={styles.name}>
            <AppText style={styles.title}>{shop.shopName}</AppText>
            {isSwitched && (
              <Toggle
                label={shop.shopName ?? ''}
                on={isOn(shop.status)}
                disabled={disabled}
                onTurn={(on) => onEnter({ status: on ? 1 : 0 })}
              />
            )}
          </View>
          {!!shop.address && <AppText style={styles.line}>{shop.address}</AppText>}
          {!!shop.notes && <AppText>{shop.notes}</AppText>}
          {!isSwitched && (
            <Decisions decision={shop.confirm} disabled={disabled} onDecide={(confirm) => onEnter({ confirm })} />
          )}
          <DecisionNote
            name={shopField(index)}
            title="Quản lý ghi chú"
            note={noteOf(shop)}
            lock={shop.isLockConfirm}
            disabled={busy}
            onChange={(confirmPlanNote) => onEnter({ confirmPlanNote })}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { borderTopWidth: 1 },
  head: { minHeight: touch, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontWeight: '700' },
  line: { fontSize: font.small },
  name: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.m },
  shop: { gap: space.s, borderTopWidth: 1, paddingVertical: space.m },
});
