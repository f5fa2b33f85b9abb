import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { phrase } from '@/core/format/text';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';
import { money } from '../../parts/NumberFormatView';
import type { TripBillSummary } from '../bills';

const settled = ['Chi phí được quyết toán kỳ này', 'confirmCosts', 'money-bill'] as const;
const others = [
  ['Chi phí đã chuyển từ kỳ trước sang', 'prevCosts', 'exchange-alt'],
  ['Chi phí chờ duyệt', 'waitCosts', 'clock'],
  ['Chi phí chuyển kỳ sau', 'nextCosts', 'exchange-alt'],
  ['Chi phí bỏ quyết toán', 'cancelCosts', 'times'],
] as const;

/** The sums of the employee's costs in a month. A press unfolds all but the most important one. */
export function ViewInvoiceDefault({ sums }: { sums: TripBillSummary | undefined }) {
  const { employeeCode, employeeName } = useAppState((state) => state.userinfo);
  const { fill, ink } = filled(useColors().primary);
  const [isOpen, setOpen] = useState(false);
  const shown = isOpen ? [settled, ...others] : [settled];
  return (
    <Press aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={[styles.card, { backgroundColor: fill }]}>
      <View style={styles.head}>
        <AppText style={[styles.name, { color: ink }]}>{phrase`${employeeCode}-${employeeName}`}</AppText>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={14} color={ink} />
      </View>
      {shown.map(([title, name, icon]) => (
        <ItemViewDefault key={name} iconName={icon} value={title} amount={money(sums?.[name])} color={ink} />
      ))}
    </Press>
  );
}

interface ItemProps {
  iconName: string;
  value: string;
  amount: string;
  color: string;
}

export const ItemViewDefault = ({ iconName, value, amount, color }: ItemProps) => (
  <View style={styles.line}>
    <View style={styles.icon}>
      <Icon name={iconName} size={14} color={color} />
    </View>
    <AppText style={[styles.title, { color }]}>{`${value} `}</AppText>
    <AppText style={[styles.amount, { color }]}>{amount}</AppText>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: space.xs, marginHorizontal: space.l, marginBottom: space.s, padding: space.m, borderRadius: radius.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flex: 1, fontWeight: '700', textAlign: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  icon: { width: 20, alignItems: 'center' },
  title: { flex: 1, fontSize: font.small },
  amount: { fontSize: font.small, fontWeight: '700' },
});
