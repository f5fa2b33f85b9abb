/*
 * Renders a read-only summary of the lines of an order under a heading for each category. The
 * lines are grouped by category name, and amountsOf builds the text below each product, where the
 * settings decide whether a percentage or a price follows the quantity.
 */
import { StyleSheet, View } from 'react-native';
import { groupedBy } from '@/core/format/lists';
import { toCurrency } from '@/core/format/numbers';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import type { Line, OrderSettings } from './order';

interface Props {
  lines: readonly Line[];
  settings: OrderSettings;
}

/** What is ordered so far. */
export function EnteredLines({ lines, settings }: Props) {
  const { accent } = useColors();
  // A quantity of 3 with 2.5 percent reads "Số lượng : 3 - 2.5%". Only one of the two extras is
  // shown, even if a line holds both.
  const amountsOf = ({ quantityValue, priceValue, percentValue }: Line) => {
    const more = isOn(settings.isUsePercent)
      ? percentValue && ` - ${percentValue}%`
      : priceValue && ` - Giá : ${toCurrency(priceValue)}`;
    // An extra that is null, undefined or 0 comes out of the `&&` above as that value itself, and
    // the `||` keeps it from being printed. A missing quantity reads 0.
    return `Số lượng : ${quantityValue ?? 0}${more || ''}`;
  };
  // Without lines this gives false, for which React draws nothing, not even the title.
  return (
    lines.length > 0 && (
      <View style={styles.lines}>
        <AppText style={styles.strong}>Danh sách sản phẩm đã nhập</AppText>
        {[...groupedBy(lines, 'categoryName')].map(([category, own]) => (
          <View key={category} style={styles.lines}>
            <AppText style={[styles.strong, { color: accent }]}>{category}</AppText>
            {own.map((line) => (
              <View key={line.id}>
                <AppText>{line.name}</AppText>
                <AppText style={styles.amounts}>{amountsOf(line)}</AppText>
              </View>
            ))}
          </View>
        ))}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  lines: { gap: space.s },
  strong: { fontWeight: '700' },
  amounts: { fontStyle: 'italic' },
});
