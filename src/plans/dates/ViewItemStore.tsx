import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Toggle } from '@/components/form/Toggle';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { isValid } from '@/core/format/numbers';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import { decisionColor } from '../parts/decisionColor';
import type { PlanRow } from './datePlan';

interface Props {
  store: PlanRow;
  isOpen: boolean;
  isPlain?: boolean;
  onTurn: (on: boolean) => void;
  onNote: (text: string) => void;
}

/** A store of the date: its switch adds or removes it, for the reason in its note. */
export function ViewItemStore({ store, isOpen, isPlain, onTurn, onNote }: Props) {
  const colors = useColors();
  const { dark, light, yellow, greylight } = colors;
  const canChange = isOpen && !isOn(store.isLockStatus);
  const decision = { color: readable(decisionColor(store.confirmShop, colors), light) };
  const visits =
    store.monthlyFrequency && store.lastDate ? [store.actualFrequency, store.monthlyFrequency, store.lastDate] : [];
  const nameColor = (visits.length ? store.colorHighlight : store.titleStoreColor) || dark;
  const lines = isPlain
    ? [store.shopCode, store.address]
    : [phrase`Mã cửa hàng: ${store.shopCode}`, phrase`Địa chỉ: ${store.address}`];
  const edge = isPlain && [
    store.lastStatus ? { borderWidth: 2, borderColor: yellow } : undefined,
    { borderLeftWidth: 6, borderLeftColor: store.colorPlan ?? greylight },
  ];
  return (
    <Card style={[styles.card, edge]}>
      {!!store.statusChangeShop && <AppText style={[styles.status, decision]}>{store.statusChangeShop}</AppText>}
      {!!store.confirmPlanNote && (
        <AppText style={[styles.line, decision]}>
          {isPlain ? store.confirmPlanNote : `Quản lý ghi chú: ${store.confirmPlanNote}`}
        </AppText>
      )}
      <View style={styles.head}>
        <Icon name="store" size={16} />
        <AppText style={[styles.name, { color: readable(nameColor, light) }]}>
          {isPlain ? store.shopName : phrase`${store.mainIndex}. Cửa hàng: ${store.shopName}`}
        </AppText>
        {isValid(store.isLocked) && isOn(store.isLocked, 0) && (
          <Toggle label={store.shopName ?? ''} on={isOn(store.status)} disabled={!canChange} onTurn={onTurn} />
        )}
      </View>
      <View>
        <Lines texts={lines} />
        <View style={styles.visits}>
          <Lines texts={visits} />
        </View>
      </View>
      <FormGroup
        key={store.place}
        name="notes"
        editable={canChange}
        placeholder="Ghi chú..."
        value={store.notes ?? ''}
        handleChangeForm={onNote}
      />
    </Card>
  );
}

function Lines({ texts }: { texts: readonly (string | null | undefined)[] }) {
  const { greylight } = useColors();
  return texts.map(
    (text, index) =>
      !!text && (
        // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
        <AppText key={index} style={[styles.line, { color: greylight }]}>
          {text}
        </AppText>
      ),
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginBottom: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  name: { flex: 1, fontWeight: '700' },
  status: { fontWeight: '700' },
  line: { fontSize: font.small },
  visits: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.m },
});
