import { StyleSheet, View } from 'react-native';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { amountOf } from './payslip';

interface Props {
  label: string;
  value: unknown;
  isTotal?: boolean;
  /** Replaces the default colour of the text. */
  color?: string;
}

/** A label with its amount at the end of the line. */
export function AmountLine({ label, value, isTotal, color }: Props) {
  const look = [isTotal && styles.total, !!color && { color }];
  return (
    <View style={styles.line}>
      <AppText style={[styles.label, look]}>{label}</AppText>
      <AppText style={look}>{amountOf(value)}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: space.m },
  label: { flex: 1 },
  total: { fontWeight: '700' },
});
