import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { CardFrame } from '../cards/CardFrame';
import { type CardProps, type Cell, details, within } from '../cards/card';
import { anyReply, useFigures } from '../cards/useFigures';
import { useInk } from '../cards/useInk';

/** The first row has the title, each other one a category. */
interface SellOutByCateRow {
  title?: Cell;
  category?: Cell;
  amountStr?: Cell;
  actualAmountStr?: Cell;
  actualPercent?: Cell;
}

/** Sales against the target, category by category. */
export function DashboardSellOutByCate({ navigation, typeDashboard, viewHeight }: CardProps) {
  const { grayLight } = useColors();
  const ink = useInk();
  const { data: rows = [], ...figures } = useFigures(typeDashboard, anyReply<SellOutByCateRow>);
  const [head, ...categories] = rows;
  return (
    <CardFrame
      title={head?.title}
      figures={figures}
      onPress={() => navigation.navigate(details)}
      style={within(viewHeight)}
    >
      <View>
        <View style={[styles.row, { borderColor: grayLight }]}>
          <View style={styles.category} />
          {['Chỉ tiêu', 'Đã đạt', 'Tỷ lệ (%)'].map((name) => (
            <AppText key={name} style={styles.figure}>
              {name}
            </AppText>
          ))}
        </View>
        {categories.map(({ category, amountStr, actualAmountStr, actualPercent }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: categories may repeat
          <View key={place} style={[styles.row, { borderColor: grayLight }]}>
            <AppText style={styles.category}>{category}</AppText>
            <AppText style={[styles.figure, ink('tomato')]}>{amountStr}</AppText>
            <AppText style={[styles.figure, ink('second')]}>{actualAmountStr}</AppText>
            <AppText style={[styles.figure, ink('secondary')]}>{actualPercent}</AppText>
          </View>
        ))}
      </View>
    </CardFrame>
  );
}

export { DashboardSellOutByCate as DashboardSellOutByCateJorvek };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.s, borderBottomWidth: 1 },
  category: { width: '40%', fontSize: font.small },
  figure: { width: '20%', fontSize: font.small, textAlign: 'center' },
});
