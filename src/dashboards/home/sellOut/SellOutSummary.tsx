import { StyleSheet, View } from 'react-native';
import { Doughnut } from '@/components/charts/Doughnut';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { deviceWidth } from '@/Themes/sizes';
import { font, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import type { RowsProps } from '../cards/card';
import { useInk } from '../cards/useInk';
import { percentText, type SellOutSummaryRow, slicesOf } from './rows';

interface Props extends RowsProps<SellOutSummaryRow> {
  percent?: (row: SellOutSummaryRow) => string;
}

/** Sales against the target, of the first row. */
export function SellOutSummary({ rows: [row = {}], navigation, percent = percentText }: Props) {
  const ink = useInk();
  const { cname, pageName, targetValue, l1, v1, l2, v2 } = row;
  return (
    <Press disabled={!pageName} onPress={() => pageName && navigation.navigate(pageName)} style={styles.card}>
      <AppText style={styles.title}>{cname || 'Báo cáo số bán'}</AppText>
      <View style={styles.row}>
        <View style={styles.figures}>
          <AppText>Target</AppText>
          <AppText style={[styles.target, ink('tomato')]}>{targetValue || '0'}</AppText>
          <AppText>Actual</AppText>
          <Achieved label={l1} value={v1} />
          <Achieved label={l2} value={v2} />
        </View>
        <Doughnut
          slices={slicesOf(row)}
          size={deviceWidth / 2.3}
          hole={0.7}
          centre={percent(row)}
          centreStyle={styles.centre}
        />
      </View>
    </Press>
  );
}

function Achieved({ label, value }: { label: Cell; value: Cell }) {
  const ink = useInk();
  return !!label && <AppText style={[styles.actual, ink('info')]}>{`${label}: ${value || 0}`}</AppText>;
}

const styles = StyleSheet.create({
  card: { flex: 1, padding: space.m },
  title: { fontWeight: '700', textAlign: 'center' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  figures: { flex: 1, alignItems: 'center', gap: space.xs },
  target: { fontSize: font.large, fontWeight: '700' },
  actual: { fontSize: font.title, textAlign: 'center' },
  centre: { color: '#d1380a', fontSize: 18 },
});
