import { StyleSheet } from 'react-native';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font } from '@/Themes/tokens';
import { DetailedCard } from '../../parts/DetailedCard';
import type { Cell } from '../../parts/FigureTable';
import { DetailData } from '../details/DetailData';
import { stock } from '../details/kinds';
import type { StatisticProps } from '../types';

interface Summary {
  ALable?: string | null;
  ALable2?: string | null;
  QLable?: string | null;
  AQuantity?: Cell;
}

/** What the store has in stock, in a few large figures; a press shows it by product. */
export function DashboardInventory({ info }: StatisticProps) {
  const { tomato, light } = useColors();
  const [{ ALable, ALable2, QLable, AQuantity } = {}] = listIn<Summary>(info.chartData) ?? [];
  return (
    <DetailedCard icon="chart-line" title={info.chartName} details={<DetailData info={info} kind={stock} />}>
      {!!ALable && <AppText style={[styles.figure, { color: readable(tomato, light) }]}>{ALable}</AppText>}
      {!!ALable2 && <AppText style={styles.figure}>{ALable2}</AppText>}
      <AppText style={styles.quantity}>{`${QLable ?? ''}${AQuantity ?? ''}`}</AppText>
    </DetailedCard>
  );
}

const styles = StyleSheet.create({
  figure: { fontSize: font.large, fontWeight: '700', textAlign: 'center' },
  quantity: { textAlign: 'center' },
});
