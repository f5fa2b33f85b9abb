import type { StyleProp, TextStyle } from 'react-native';
import { formatNumber } from '@/core/format/numbers';
import type { Flag } from '@/core/format/read';
import { AppText } from '@/core/view/AppText';

/** An amount with its currency, which always stay in the same line. A negative amount is shown as 0. */
export const money = (amount: Flag | undefined) =>
  `${formatNumber(Math.max(0, Number(amount) || 0), ',') || 0}\u00a0VNĐ`;

export const NumberFormatView = ({
  value,
  textStyle,
}: {
  value: Flag | undefined;
  textStyle?: StyleProp<TextStyle>;
}) => <AppText style={textStyle}>{money(value)}</AppText>;
