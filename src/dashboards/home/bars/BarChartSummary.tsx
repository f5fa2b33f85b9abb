import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bars } from '@/components/charts/Bars';
import { deviceHeight } from '@/Themes/sizes';
import { CardFrame } from '../cards/CardFrame';
import { type CardProps, details, type RowsProps } from '../cards/card';
import { SummaryCard } from '../cards/SummaryCard';
import { anyList, useFigures } from '../cards/useFigures';
import { type BarChartRow, bars, seriesOf } from './rows';

interface ChartProps {
  rows: readonly BarChartRow[];
  shown?: typeof bars;
  height: number;
}

const Chart = ({ rows, shown = bars, height }: ChartProps) => (
  <Bars labels={rows.map(({ xAxis }) => String(xAxis ?? ''))} bars={seriesOf(rows, shown)} height={height} />
);

interface Props extends RowsProps<BarChartRow> {
  shown?: typeof bars;
}

/** The height of what is below the bars. */
const legend = 50;

/** A bar chart of periods, each with its target and its results. */
export function BarChartSummary({ rows, navigation, shown }: Props) {
  const [room, setRoom] = useState(0);
  return (
    <SummaryCard
      title={rows[0]?.chartName || 'Số bán (SellIn)'}
      onPress={() => navigation.navigate(rows[0]?.pageName || details)}
    >
      <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
        {/* The chart must not enlarge the area that is measured for it. */}
        <View style={StyleSheet.absoluteFill}>
          {room > legend && <Chart rows={rows} shown={shown} height={room - legend} />}
        </View>
      </View>
    </SummaryCard>
  );
}

interface BarsProps extends CardProps {
  /** The title before the first reply, and the one after a reply that has none. */
  titles: readonly [string, string];
  /** The parameters of the screen that the card opens. */
  params?: object;
  /** The height of the bars alone. */
  height?: number;
}

/** Like `BarChartSummary`, but the card loads its figures itself. */
function BarsCard({ navigation, typeDashboard, titles, params, height = deviceHeight / 5.5 }: BarsProps) {
  const { data: rows, ...figures } = useFigures(typeDashboard, anyList<BarChartRow>);
  return (
    <CardFrame
      title={rows?.[0]?.chartName || titles[rows ? 1 : 0]}
      figures={figures}
      onPress={rows && (() => navigation.navigate(rows[0]?.pageName || details, params))}
    >
      <Chart rows={rows ?? []} height={height} />
    </CardFrame>
  );
}

const sellIn = ['Thống kê số bán (Sell In)', 'Số bán (SellIn)'] as const;
const byWeek = ['Số bán (SellOut)', 'Số bán (SellOut)'] as const;

export const DashboardSellInMYR = (card: CardProps) => (
  <BarsCard {...card} titles={sellIn} params={{ typeDashboard: card.typeDashboard }} />
);

export const DashboardSellInHBN = (card: CardProps) => <BarsCard {...card} titles={sellIn} />;

export const DashboardSellOutByWeek = ({ viewHeight = 0, ...card }: CardProps) => (
  <BarsCard {...card} titles={byWeek} height={viewHeight - 160} />
);

const styles = StyleSheet.create({ room: { flex: 1 } });
