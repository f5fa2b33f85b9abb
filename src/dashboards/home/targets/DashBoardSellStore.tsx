import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, shadow, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { CardFrame } from '../cards/CardFrame';
import { type CardProps, details, within } from '../cards/card';
import { anyRow, useFigures } from '../cards/useFigures';
import { useInk } from '../cards/useInk';

interface StoreCoverageRow {
  title?: Cell;
  title1?: Cell;
  totalStore?: Cell;
  title2?: Cell;
  totalModel?: Cell;
  title3?: Cell;
  totalSell?: Cell;
  pageName?: string | null;
}

/** The number of stores, of displayed models, and of models among them that were not sold. */
export function DashBoardSellStore({ navigation, typeDashboard, viewHeight }: CardProps) {
  const { light } = useColors();
  const ink = useInk();
  const { data: [row = {}] = [], ...figures } = useFigures(typeDashboard, anyRow<StoreCoverageRow>);
  const { title, title1, totalStore, title2, totalModel, title3, totalSell, pageName } = row;
  return (
    <CardFrame
      title={title}
      figures={figures}
      onPress={() => navigation.navigate(pageName || details)}
      style={within(viewHeight)}
    >
      <View style={[styles.pill, { backgroundColor: light }]}>
        <AppText style={styles.caption}>{title1 || 'Tổng cửa hàng'}</AppText>
        <AppText style={[styles.figure, ink('primary')]}>{totalStore || '0'}</AppText>
      </View>
      <View style={styles.row}>
        <Tile caption={title2 || 'Model Trưng bày'} figure={totalModel || '0'} color="success" />
        <Tile
          caption={title3 || 'Model Chưa bán'}
          figure={Number(totalModel) - Number(totalSell) || '0'}
          color="warning"
        />
      </View>
    </CardFrame>
  );
}

function Tile({ caption, figure, color }: { caption: Cell; figure: Cell; color: 'success' | 'warning' }) {
  const { surface } = useColors();
  const ink = useInk();
  return (
    <View style={[styles.tile, { backgroundColor: surface }]}>
      <AppText style={styles.caption}>{caption}</AppText>
      <AppText style={[styles.large, ink(color)]}>{figure}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderRadius: radius.round,
    boxShadow: shadow.card,
  },
  caption: { fontWeight: '700', textAlign: 'center' },
  figure: { fontSize: font.title, fontWeight: '700' },
  row: { flexGrow: 1, flexDirection: 'row', gap: space.m },
  tile: {
    flex: 1,
    minHeight: 100,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.m,
    borderRadius: radius.m,
  },
  large: { fontSize: 30, fontWeight: '700' },
});
