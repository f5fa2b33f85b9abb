import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import type { OOSSummaryProductRow } from './rows';

interface Props {
  item: OOSSummaryProductRow;
  index: number;
  onPress: () => void;
}

/** A product, with the number and the share of stores where it is out of stock. */
export function ItemProduct({ item, index, onPress }: Props) {
  const { light, surface, greylight, accent } = useColors();
  const highlight = item.colorHighlight || accent;
  const out = { color: readable(highlight, light) };
  const percent = Math.min(100, Math.max(0, Number(item.percentOOS) || 0));
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={styles.line}>
        <AppText style={styles.name}>{`${index + 1}. ${item.productName ?? ''}`}</AppText>
        <AppText style={[styles.more, { color: greylight }]}>{'Chi tiết -->'}</AppText>
      </View>
      <AppText style={{ color: greylight, fontSize: font.small }}>{`Code: ${item.productCode ?? ''}`}</AppText>
      <View style={styles.line}>
        <AppText style={styles.figure}>{item.shopDisplay}</AppText>
        <AppText style={[styles.figure, out]}>{`${item.percentOOS ?? 0}%`}</AppText>
        <AppText style={[styles.figure, out]}>{item.shopOOS}</AppText>
      </View>
      <View style={[styles.bar, { backgroundColor: surface }]}>
        <View style={{ width: `${percent}%`, backgroundColor: highlight }} />
      </View>
      <View style={styles.line}>
        <AppText style={styles.label}>{item.titleShopDisplay}</AppText>
        <AppText style={[styles.label, out]}>{item.titleShopOOS}</AppText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: space.m, gap: space.xs },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: space.s },
  name: { flex: 1, fontWeight: '700' },
  more: { fontSize: font.tiny, textDecorationLine: 'underline' },
  figure: { fontWeight: '700' },
  // The out-of-stock part of the bar is on the right, below its number.
  bar: { height: 16, flexDirection: 'row', justifyContent: 'flex-end' },
  label: { flexShrink: 1, fontSize: font.small },
});
