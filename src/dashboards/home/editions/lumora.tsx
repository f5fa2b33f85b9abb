import { ScrollView, StyleSheet, View } from 'react-native';
import { listIn } from '@/core/format/read';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { deviceHeight } from '@/Themes/sizes';
import { font, shadow, space, touch } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { RefreshButton } from '../cards/RefreshButton';
import type { SoldProduct } from '../quickView/SoldProducts';
import { useOwnItems } from '../quickView/useOwnItems';
import { type CategoryRow, Strip } from '../sellOut/SellOutSummaryByCate';
import { SummaryGarvo } from '../summaries/SummaryGarvo';
import type { SummaryProps } from '../summaries/summary';
import { useOnSync } from '../summaries/useOnSync';

export { SummaryGarvo as SummaryLumora };

const inSales = ['SR', 'SUP'];

/** Sales representatives and supervisors see the figures that the menu offers. Everybody else sees what was sold. */
export function FiguresLumora(home: SummaryProps) {
  const groupType = useAppState((state) => state.userinfo.groupType);
  return inSales.includes(groupType ?? '') ? <SummaryGarvo {...home} /> : <QuickViewLumora {...home} />;
}

interface TotalRow extends CategoryRow {
  /** JSON: the products behind the figures. */
  details?: string | null;
}

/** The sheet is loaded only when it is needed, because it is large and the first screen does not show it. */
async function showProducts(products: readonly SoldProduct[]) {
  const { showSoldProducts } = await import('../quickView/SoldProducts');
  await showSoldProducts(products);
}

/** What was sold: the first row has the total, each other one a category. A tap shows the products. */
export function QuickViewLumora({ isSyncing }: Pick<SummaryProps, 'isSyncing'>) {
  const { accent, light, surface } = useColors();
  const figures = useOwnItems();
  const [total, ...categories] = figures.data as TotalRow[];
  useOnSync(isSyncing, figures.reload);

  const products = listIn<SoldProduct>(total?.details) ?? [];
  const show = (category?: Cell) =>
    showProducts(category ? products.filter((one) => one.category === category) : products);
  const ink = { color: readable(accent, light) };
  return (
    <View style={[styles.view, { backgroundColor: surface }]}>
      <Press onPress={() => show()} style={[styles.total, { backgroundColor: light }]}>
        <FittedText style={[styles.figure, ink]}>{total ? total.quantity : 0}</FittedText>
        <AppText style={ink}>{total ? total.unit : 'Số lượng'}</AppText>
      </Press>
      <ScrollView nestedScrollEnabled alwaysBounceVertical={false} contentContainerStyle={styles.side}>
        <View style={styles.head}>
          <AppText style={styles.title}>{total?.title}</AppText>
          <RefreshButton of={figures} />
        </View>
        {categories.map((row, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: categories may repeat
          <Press key={index} onPress={() => show(row.category)} style={styles.category}>
            <Strip row={row} index={index + 1} />
          </Press>
        ))}
      </ScrollView>
    </View>
  );
}

const disc = deviceHeight * 0.2;
const styles = StyleSheet.create({
  view: { height: deviceHeight / 3, flexDirection: 'row', overflow: 'hidden' },
  total: {
    width: disc,
    height: deviceHeight * 0.26,
    marginLeft: -space.xl,
    marginTop: -space.l,
    paddingLeft: space.l,
    borderRadius: disc,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: shadow.card,
  },
  figure: { fontSize: 44, fontWeight: '700', textAlign: 'center' },
  side: { paddingBottom: space.m },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: font.small, textAlign: 'right' },
  category: { minHeight: touch, justifyContent: 'center' },
});
