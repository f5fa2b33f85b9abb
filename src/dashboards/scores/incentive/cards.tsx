import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { namedColor } from '@/Themes/palettes';
import { font, radius, space } from '@/Themes/tokens';
import { type ChartBonus, type Figure, money, type QuantityBonus, type RankBonus, type SalesBonus } from './tables';

interface BonusCardProps {
  icon: string;
  title: string | null | undefined;
  onPress?: () => void;
  children: ReactNode;
}

export function BonusCard({ icon, title, onPress, children }: BonusCardProps) {
  const { accent, grayLight } = useColors();
  return (
    <Card onPress={onPress}>
      <View style={[styles.head, { borderColor: grayLight }]}>
        <Icon name={icon} size={18} color={accent} />
        <AppText style={styles.title}>{title}</AppText>
      </View>
      {children}
    </Card>
  );
}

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
    <BonusCard icon="chart-line" title={kpi} onPress={() => setTurned(!isTurned)}>
      <Columns
        values={
          isTurned
            ? { Target: target, Submitted: actual, '%': percent }
            : { Reward: money(reward), Additional: money(additional) }
        }
      />
    </BonusCard>
  );
}

export const RenderKPI2 = ({ mData: { kpi, quantity, incentive } }: { mData: QuantityBonus }) => (
  <BonusCard icon="coins" title={kpi}>
    <Columns values={{ Quantity: quantity, Incentive: money(incentive) }} />
  </BonusCard>
);

export function RenderKPI3({ mData }: { mData: RankBonus[] }) {
  const { greylight } = useColors();
  const label = [styles.label, { color: greylight }];
  return (
    <BonusCard icon="medal" title={mData[0]?.kpi}>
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
    </BonusCard>
  );
}

export function RenderKPI4({ mData }: { mData: ChartBonus[] }) {
  const colors = useColors();
  return (
    <BonusCard icon="medal" title={mData[0]?.title}>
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
    </BonusCard>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingBottom: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  title: { flex: 1, fontWeight: '700' },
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
