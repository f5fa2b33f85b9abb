/*
 * Draws the four kinds of bonus as titled cards. Two of them take a single record and show it as a
 * line of columns; the other two take a list, draw a line for each row and use the first row for
 * the title of the whole card. Amounts are formatted with `money`, except in the chart card, which
 * shows them as they arrive. Only the sales card keeps state: the side that is showing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { namedColor } from '@/Themes/palettes';
import { radius, space } from '@/Themes/tokens';
import { Figure } from '../../parts/Figure';
import type { Cell } from '../../parts/FigureTable';
import { TitledCard } from '../../parts/TitledCard';
import { type ChartBonus, money, type QuantityBonus, type RankBonus, type SalesBonus } from './tables';

/**
 * A title is also the React key of its column, and the columns follow the order in which the
 * members are written. `money` turns 0 into an empty text, which appears here as "0".
 */
const Columns = ({ values }: { values: Record<string, Cell> }) => (
  <View style={styles.columns}>
    {Object.entries(values).map(([title, value]) => (
      <Figure key={title} title={title} value={value || '0'} />
    ))}
  </View>
);

/** A tap switches between the reward and the figures on which it is based. */
export function RenderKPI1({ mData }: { mData: SalesBonus }) {
  // The card starts with the reward. The chosen side lasts while the card stays mounted, even if
  // `mData` changes.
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

/**
 * The quantity is not formatted: 1500 stays 1500, while an incentive of 1500 becomes 1,500.
 */
export const RenderKPI2 = ({ mData: { kpi, quantity, incentive } }: { mData: QuantityBonus }) => (
  <TitledCard icon="coins" title={kpi}>
    <Columns values={{ Quantity: quantity, Incentive: money(incentive) }} />
  </TitledCard>
);

/**
 * The rows keep the order in which they arrive; `top` is shown but not used for sorting. An empty
 * list would give a card without a title, so the page draws this card only if there are rows.
 */
export const RenderKPI3 = ({ mData }: { mData: RankBonus[] }) => (
  <TitledCard icon="medal" title={mData[0]?.kpi}>
    {mData.map(({ top, group, reward, percent }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: ranks and groups may repeat
      <View key={index} style={styles.rank}>
        <View>
          <Badge text={top ?? ''} />
        </View>
        <AppText style={styles.group}>{group}</AppText>
        <Figure title="Reward" value={money(reward)} style={styles.reward} />
        <Figure title="%" value={percent} style={styles.percent} />
      </View>
    ))}
  </TitledCard>
);

export function RenderKPI4({ mData }: { mData: ChartBonus[] }) {
  const colors = useColors();
  return (
    <TitledCard icon="medal" title={mData[0]?.title}>
      {mData.map(({ chartName, amountIncentive, color }, index) => {
        // A missing or unknown colour falls back to that of the surface. The ink is derived from
        // the result, after the fallback, so that it suits the background really drawn.
        const fill = namedColor(color, colors) ?? colors.surface;
        // Both cells share this list. React Native flattens nested styles, so each cell can add
        // its own share of the width: 2 for the name, 3 for the amount.
        const cell = [styles.cell, { backgroundColor: fill }];
        const ink = { color: readable(colors.dark, fill) };
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat
          <View key={index} style={styles.cells}>
            <View style={[cell, styles.name]}>
              <AppText style={ink}>{chartName}</AppText>
            </View>
            <View style={[cell, styles.amount]}>
              <AppText style={[styles.value, ink]}>{amountIncentive || '-'}</AppText>
            </View>
          </View>
        );
      })}
    </TitledCard>
  );
}

/**
 * `reward` and `percent` have a fixed basis and do not grow, so these figures line up from row to
 * row while the group takes the remaining width.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: space.s },
  value: { fontWeight: '700', textAlign: 'center' },
  rank: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingVertical: space.xs },
  group: { flex: 1 },
  reward: { flexGrow: 0, flexBasis: 90 },
  percent: { flexGrow: 0, flexBasis: 44 },
  cells: { flexDirection: 'row', gap: space.xs },
  cell: { borderRadius: radius.s, padding: space.s, justifyContent: 'center' },
  name: { flex: 2 },
  amount: { flex: 3, alignItems: 'center' },
});
