import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { namedColor } from '@/Themes/palettes';
import { font, radius, space } from '@/Themes/tokens';
import { TitledCard } from '../../parts/TitledCard';
import { type ChartBonus, type Figure, money, type QuantityBonus, type RankBonus, type SalesBonus } from './tables';

/** Figures side by side, each under what it is. */
function Columns({ values }: { values: Record<string, Figure> }) {
  const { greylight } = useColors();
  return (
    <View style={styles.columns}>
      {Object.entries(values).map(([label, value]) => (
        <View key={label} style={styles.column}>
          <AppText style={[styles.label, { color: greylight }]}>{label}</AppText>
          <AppText style={styles.value}>{value || '0'}</AppText>
        </View>
      ))}
    </View>
  );
}

/** A tap turns from what it brings to how it came about. */
export function RenderKPI1({ mData }: { mData: SalesBonus }) {
  const [isTurned, setTurned] = useState(false);
  const { kpi, target, actual, percent, reward, additional } = mData;
  return (
    <TitledCard icon="chart-line" title={kpi} onPress={() => setTurned(!isTurned)}>
      <Columns
        values={
          isTurned
            ? { Target: target, Submitted: actual, '%': percent }
            : { Reward: money(reward), Additional: money(additional) }
        }
      />
    </TitledCard>
  );
}

export const RenderKPI2 = ({ mData: { kpi, quantity, incentive } }: { mData: QuantityBonus }) => (
  <TitledCard icon="coins" title={kpi}>
    <Columns values={{ Quantity: quantity, Incentive: money(incentive) }} />
  </TitledCard>
);

export function RenderKPI3({ mData }: { mData: RankBonus[] }) {
  const { greylight } = useColors();
  const label = [styles.label, { color: greylight }];
  return (
    <TitledCard icon="medal" title={mData[0]?.kpi}>
      {mData.map(({ top, group, reward, percent }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: ranks and groups may repeat
        <View key={place} style={styles.rank}>
          <View>
            <Badge text={top ?? ''} />
          </View>
          <AppText style={styles.group}>{group}</AppText>
          <View style={styles.reward}>
            <AppText style={label}>Reward</AppText>
            <AppText style={styles.value}>{money(reward)}</AppText>
          </View>
          <View style={styles.percent}>
            <AppText style={label}>%</AppText>
            <AppText style={styles.value}>{percent}</AppText>
          </View>
        </View>
      ))}
    </TitledCard>
  );
}

export function RenderKPI4({ mData }: { mData: ChartBonus[] }) {
  const colors = useColors();
  return (
    <TitledCard icon="medal" title={mData[0]?.title}>
      {mData.map(({ chartName, amountIncentive, color }, place) => {
        const fill = namedColor(color, colors) ?? colors.surface;
        const cell = [styles.cell, { backgroundColor: fill }];
        const letters = { color: readable(colors.dark, fill) };
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat
          <View key={place} style={styles.cells}>
            <View style={[cell, styles.name]}>
              <AppText style={letters}>{chartName}</AppText>
            </View>
            <View style={[cell, styles.amount]}>
              <AppText style={[styles.value, letters]}>{amountIncentive || '-'}</AppText>
            </View>
          </View>
        );
      })}
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: space.s },
  column: { flex: 1, alignItems: 'center', gap: 2 },
  label: { fontSize: font.small },
  value: { fontWeight: '700', textAlign: 'center' },
  rank: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingVertical: space.xs },
  group: { flex: 1 },
  reward: { minWidth: 90, alignItems: 'center' },
  percent: { minWidth: 44, alignItems: 'center' },
  cells: { flexDirection: 'row', gap: space.xs },
  cell: { borderRadius: radius.s, padding: space.s, justifyContent: 'center' },
  name: { flex: 2 },
  amount: { flex: 3, alignItems: 'center' },
});
