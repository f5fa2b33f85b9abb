import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { PayslipItem } from '@/storage/library/PayslipAPI';
import { font, space } from '@/Themes/tokens';
import { AmountLine } from './AmountLine';

interface Props {
  payslip: PayslipItem;
  onPress: () => void;
}

export function PayslipCard({ payslip, onPress }: Props) {
  const { accent, greylight, surface } = useColors();
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={styles.month}>
        <AppText style={[styles.number, { color: accent }]}>{payslip.month}</AppText>
        <View style={[styles.rule, { backgroundColor: surface }]} />
        <AppText style={[styles.number, { color: accent }]}>{payslip.year}</AppText>
      </View>
      <View style={styles.pay}>
        <AppText style={styles.title}>{payslip.title}</AppText>
        <AmountLine label="Tổng thu nhập:" value={payslip.totalSalary} />
        <AmountLine label="Trừ Bảo hiểm:" value={payslip.insuranceCost} />
        <AmountLine label="Trừ thuế TNCN:" value={payslip.incomeTaxCost ?? 0} />
        <AmountLine isTotal label="Lương thực nhận:" value={payslip.actualSalary} />
        <AppText style={[styles.sent, { color: greylight }]}>{phrase`Đã gửi ${payslip.sendDate}`}</AppText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: space.l, marginHorizontal: space.l, marginTop: space.m },
  month: { justifyContent: 'center', alignItems: 'center', gap: space.s },
  number: { fontSize: 20, fontWeight: '600' },
  rule: { width: '100%', height: 2 },
  pay: { flex: 1, gap: space.xs },
  title: { fontSize: font.title, fontWeight: '700' },
  sent: { fontSize: font.small, fontStyle: 'italic', textAlign: 'right' },
});
