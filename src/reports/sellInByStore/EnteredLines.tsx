import { StyleSheet, View } from 'react-native';
import { headed } from '@/components/list/headed';
import { toCurrency } from '@/core/format/numbers';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { byCategory } from './choices';
import type { Line, OrderSettings } from './order';

interface Props {
  lines: readonly Line[];
  settings: OrderSettings;
}

/** What is ordered so far. */
export function EnteredLines({ lines, settings }: Props) {
  const { accent } = useColors();
  const amountsOf = ({ quantityValue, priceValue, percentValue }: Line) => {
    const more = isOn(settings.isUsePercent)
      ? percentValue && ` - ${percentValue}%`
      : priceValue && ` - Giá : ${toCurrency(priceValue)}`;
    return `Số lượng : ${quantityValue ?? 0}${more || ''}`;
  };
  return (
    lines.length > 0 && (
      <View style={styles.lines}>
        <AppText style={styles.strong}>Danh sách sản phẩm đã nhập</AppText>
        {headed(lines, byCategory.slice(0, 1)).map((item) =>
          'row' in item ? (
            <View key={item.row.id}>
              <AppText>{item.row.name}</AppText>
              <AppText style={styles.amounts}>{amountsOf(item.row)}</AppText>
            </View>
          ) : (
            <AppText key={item.heading} style={[styles.strong, { color: accent }]}>
              {item.heading}
            </AppText>
          ),
        )}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  lines: { gap: space.s },
  strong: { fontWeight: '700' },
  amounts: { fontStyle: 'italic' },
});
