import type { StyleProp, TextStyle } from 'react-native';
import { formatNumber } from '@/core/format/numbers';
import type { Flag } from '@/core/format/read';
import { AppText } from '@/core/view/AppText';

/** An amount as people read it; it stays in one line. */
export const money = (amount: Flag | undefined) => `${formatNumber(Number(amount), ',') || 0}\u00a0VNĐ`;

export const NumberFormatView = ({
  value,
  textStyle,
}: {
  value: Flag | undefined;
  textStyle?: StyleProp<TextStyle>;
}) => <AppText style={textStyle}>{money(value)}</AppText>;
