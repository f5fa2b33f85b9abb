/*
 * Draws the small pieces shared by the home cards and the monthly report: a card with the figures
 * of one day, and a round arrow button that leads to all days. Neither loads or navigates by
 * itself; the caller supplies the data and what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { scaleSize } from '@/Themes/sizes';
import { radius, space, touch } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { useInk } from '../cards/useInk';
import type { RoutingDay } from './days';

/**
 * The title is separate from the day because callers name it differently: the home cards pass the
 * work date, the monthly report the weekday.
 */
interface Props {
  day: RoutingDay;
  title: Cell;
  onPress: () => void;
}

/** The figures of a day of travel: visited stores, planned stores and kilometres. */
export function DayCard({ day: { shopActual, shopPlan, distance }, title, onPress }: Props) {
  const ink = useInk();
  // Store counts that are missing, empty or 0 all read "0". The distance has no such fallback, so
  // a day without one shows its label and a blank.
  return (
    <Card onPress={onPress} style={styles.card}>
      <AppText style={styles.title}>{title}</AppText>
      <View>
        <Line label="Đã đi " value={shopActual || '0'} />
        <Line label="Chỉ tiêu " value={shopPlan || '0'} />
        <Line label="Số km đã đi " value={distance} look={[styles.distance, ink('danger')]} />
      </View>
    </Card>
  );
}

/**
 * `look` comes last in the style list, so it overrides the common style of the value, as the
 * distance does with its bold, coloured figure.
 */
const Line = ({ label, value, look }: { label: string; value: Cell; look?: object }) => (
  <View style={styles.line}>
    <AppText style={styles.label}>{label}</AppText>
    <AppText style={[styles.value, look]}>{value}</AppText>
  </View>
);

/**
 * The colour comes from the caller, since the button stands on a coloured ground in one card and
 * on a plain one in others. Ring, arrow and text share it.
 */
export function AllDays({ color, onPress }: { color: string; onPress: () => void }) {
  const ink = { color };
  return (
    <Press onPress={onPress} style={styles.all}>
      <View style={[styles.ring, { borderColor: color }]}>
        <Icon name="arrow-right" size={20} color={color} />
      </View>
      <AppText style={ink}>Xem tất cả</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: space.s, paddingHorizontal: space.m, gap: space.xs },
  title: { fontSize: scaleSize(16), fontWeight: '500' },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: space.s },
  label: { flexShrink: 1, fontSize: scaleSize(11) },
  value: { fontSize: scaleSize(16) },
  distance: { fontWeight: '700' },
  all: { alignItems: 'center', justifyContent: 'center', gap: space.xs, padding: space.m },
  ring: {
    width: touch,
    height: touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.round,
  },
});
