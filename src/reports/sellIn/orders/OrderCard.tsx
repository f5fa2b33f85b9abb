import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { formatNumber } from '@/core/format/numbers';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import type { ListRow } from '@/storage/queries/masterLists';
import type { SellInOrder } from '@/storage/sellIn/orders';
import { namedColor } from '@/Themes/palettes';
import { font, radius, space, touch } from '@/Themes/tokens';
import { isConfirmed } from './orderTexts';
import { QuantityMark } from './QuantityMark';

interface Props {
  order: SellInOrder;
  /** The possible decisions, shown if the user can still decide on the order. */
  actions: readonly ListRow[];
  onDecide: (order: SellInOrder, action: ListRow) => void;
  /** A decision or a deletion is being sent. */
  busy: boolean;
  isChosen?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

/** An order at the server. */
export function OrderCard({ order, actions, onDecide, busy, isChosen = false, onPress, onLongPress }: Props) {
  const colors = useColors();
  const inColor = (name: string | null | undefined) => ({
    color: readable(namedColor(name, colors) ?? colors.dark, colors.light),
  });
  const state = [styles.state, inColor(order.colorStatus)];
  const price = (title: string, value: number | null) =>
    !!Number(value) && <AppText>{`${title}: ${formatNumber(value, ',')}`}</AppText>;
  return (
    <Card style={styles.card}>
      <Press
        disabled={!onPress && !onLongPress}
        aria-pressed={isChosen}
        onPress={onPress}
        onLongPress={onLongPress}
        style={styles.order}
      >
        <View style={styles.texts}>
          {!!order.statusOrder && <AppText style={state}>{`Trạng thái: ${order.statusOrder}`}</AppText>}
          {isConfirmed(order) && <AppText style={state}>{`Xác nhận bởi ${order.confirmByName ?? ''}`}</AppText>}
          <AppText>{`Mã đơn hàng: ${order.orderNo ?? ''}`}</AppText>
          <AppText>{`NPP: ${order.dealerName ?? ''}`}</AppText>
          <AppText style={styles.store}>{`Cửa hàng: ${order.shopName ?? ''}`}</AppText>
          <AppText>{`Sản phẩm: ${[order.categoryName, order.productName].filter(Boolean).join(' ')}`}</AppText>
          {!!order.priceCount && <AppText>{order.priceCount}</AppText>}
          {price('Giá', order.price)}
          {price('Giá NPP', order.priceNPP)}
        </View>
        <QuantityMark
          quantity={order.quantityValue}
          color={isConfirmed(order) ? colors.success : colors.primary}
          isChosen={isChosen}
        />
      </Press>
      {isOn(order.isConfirm) && (
        <ScrollView
          key={order.orderId}
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={[styles.rule, { borderColor: colors.grayLight }]}
          contentContainerStyle={styles.actions}
        >
          {actions.map((action) => (
            <Press
              key={action.id}
              disabled={busy}
              onPress={() => onDecide(order, action)}
              style={[styles.action, { borderColor: colors.grey }, busy && { opacity: 0.45 }]}
            >
              <AppText style={[styles.actionName, inColor(action.isColor)]}>{action.name}</AppText>
            </Press>
          ))}
        </ScrollView>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginVertical: space.s },
  order: { flexDirection: 'row', gap: space.m },
  texts: { flex: 1, gap: 2 },
  state: { fontWeight: '700', fontStyle: 'italic' },
  store: { fontSize: font.title, fontWeight: '700' },
  rule: { borderTopWidth: StyleSheet.hairlineWidth, paddingTop: space.s },
  actions: { gap: space.m },
  action: {
    minHeight: touch,
    minWidth: 96,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.l,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  actionName: { fontWeight: '600' },
});
