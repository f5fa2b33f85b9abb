import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { filledBy, ProgressPercent } from '../../parts/ProgressPercent';
import { CardFrame } from '../cards/CardFrame';
import { type CardProps, within } from '../cards/card';
import { anyReply, useFigures } from '../cards/useFigures';
import type { AttendantSummaryRow } from './rows';

/** The look of a bar with its figures on it: the opacity of its track and of its filled part, and its height. */
interface Bar {
  track: number;
  fill: number;
  height: number;
}

interface Props extends CardProps {
  /** By default, the bars are animated, with their figures above them. */
  bar?: Bar;
  style?: StyleProp<ViewStyle>;
}

/** Attendance against the plan, line by line; a tap opens its history. */
export function AttendanceCard({ navigation, typeDashboard, bar, style }: Props) {
  const { success } = useColors();
  const { data: rows = [], ...figures } = useFigures(typeDashboard, anyReply<AttendantSummaryRow>);
  const [first] = rows;
  return (
    <CardFrame
      title={first?.dashboardName}
      figures={figures}
      onPress={() => navigation.navigate('attendanthistory')}
      style={style}
    >
      {rows.map((row, index) =>
        bar ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: rows are identified by their index
          <BarLine key={index} row={row} bar={bar} />
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: rows are identified by their index
          <MovingLine key={index} row={row} />
        ),
      )}
      {(bar || !figures.isLoading) && (
        <View style={[styles.legend, { justifyContent: bar ? 'flex-end' : 'center' }]}>
          <Square color={success} text={first?.descriptionActual} />
          <Square color={success} opacity={bar?.track ?? 0.4} text={first?.descriptionTarget} />
        </View>
      )}
    </CardFrame>
  );
}

const figuresOf = ({ actual, target }: AttendantSummaryRow) => `${actual ?? 0} / ${target ?? 0}`;

function MovingLine({ row }: { row: AttendantSummaryRow }) {
  const { success } = useColors();
  return (
    <View style={styles.moving}>
      <View style={styles.line}>
        <AppText style={styles.name}>{row.titleName}</AppText>
        <AppText style={styles.figures}>{figuresOf(row)}</AppText>
      </View>
      <ProgressPercent progress={row.percent} color={success} />
    </View>
  );
}

function BarLine({ row, bar }: { row: AttendantSummaryRow; bar: Bar }) {
  const { success, light } = useColors();
  return (
    <View style={styles.line}>
      <AppText style={styles.label}>{row.titleName}</AppText>
      <View style={[styles.bar, { minHeight: bar.height }]}>
        <View style={[StyleSheet.absoluteFill, { backgroundColor: success, opacity: bar.track }]} />
        <View
          style={[styles.fill, { backgroundColor: success, opacity: bar.fill, width: `${filledBy(row.percent)}%` }]}
        />
        <AppText style={[styles.onBar, { backgroundColor: light }]}>{figuresOf(row)}</AppText>
      </View>
    </View>
  );
}

const Square = ({ color, opacity, text }: { color: string; opacity?: number; text: Cell }) => (
  <View style={styles.line}>
    <View style={[styles.square, { backgroundColor: color, opacity }]} />
    <AppText style={styles.legendText}>{text}</AppText>
  </View>
);

export const DashboardAttendant = (card: CardProps) => <AttendanceCard {...card} style={within(card.viewHeight)} />;

const bar = { track: 0.4, fill: 0.9, height: 30 };

export const DashboardAttendantMYR = (card: CardProps) => (
  <AttendanceCard {...card} bar={bar} style={within(card.viewHeight)} />
);

export { DashboardAttendantMYR as DashboardAttendantJorvek };

const styles = StyleSheet.create({
  moving: { gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flex: 1, fontWeight: '700' },
  figures: { fontWeight: '700' },
  label: { width: '24%', fontSize: font.small, fontStyle: 'italic' },
  bar: { flex: 1, borderRadius: radius.s, overflow: 'hidden', justifyContent: 'center' },
  fill: { ...StyleSheet.absoluteFill, right: undefined },
  onBar: {
    alignSelf: 'flex-end',
    marginRight: space.xs,
    paddingHorizontal: space.s,
    borderRadius: radius.s,
    fontSize: 12,
    fontWeight: '600',
    overflow: 'hidden',
  },
  legend: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  legendText: { fontSize: 12 },
  square: { width: 12, height: 12 },
});
