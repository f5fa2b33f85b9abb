/*
 * Draws a day's route as a scrolling list of legs with a bar of totals fixed below it. The time is
 * added up from the legs, but the distance is passed in by the caller, so the two come from
 * different sources. Whether `onClose` is given decides the form: the monthly report passes it,
 * the home cards don't.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { ConvertSecondToTime } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { ColorRand } from '@/Themes/colors';
import { font, radius, shadow, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { useInk } from '../cards/useInk';
import { type RoutingLeg, travelTime } from './days';

/**
 * `distance` is shown as received and isn't checked against the legs; with an empty list it still
 * appears.
 */
interface Props {
  legs: readonly RoutingLeg[];
  distance: Cell;
  /** For a day of the monthly report: numbers the legs, and makes the totals a button that closes the sheet. */
  onClose?: () => void;
}

/** The legs of a day's route, above their total time and distance. */
export function Routing({ legs, distance, onClose }: Props) {
  const { light } = useColors();
  const ink = useInk();
  // `onClose` steers three things at once: the numbers on the legs, whether the totals can be
  // pressed, and the unit "km" after the distance. Passing it for another purpose would change all
  // three.
  return (
    <View style={styles.page}>
      <FlatList
        data={legs}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => <Leg leg={item} index={index} isNumbered={!!onClose} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.legs}
      />
      <Press disabled={!onClose} onPress={onClose} style={[styles.totals, { backgroundColor: light }]}>
        <AppText style={[styles.total, ink('danger')]}>{ConvertSecondToTime(travelTime(legs))}</AppText>
        <AppText style={[styles.total, ink('danger')]}>
          {distance}
          {onClose && <AppText style={styles.unit}> km</AppText>}
        </AppText>
      </Press>
    </View>
  );
}

/**
 * One leg, with its start on the left and its end on the right. When numbered, the count is the
 * list position itself, so the first leg reads "Điểm đi 0".
 */
function Leg({ leg, index, isNumbered }: { leg: RoutingLeg; index: number; isNumbered: boolean }) {
  const { light } = useColors();
  const ink = useInk();
  // Picked by position, so a leg's border and bar share a colour. The caption over the start goes
  // through `readable` with the light colour, as the raw one may be too faint for text.
  const color = ColorRand(index);
  // The measures are optional: a leg without a distance leaves that line blank, and one without a
  // duration drops its line, which would otherwise read "Di chuyển undefined".
  return (
    <View style={styles.leg}>
      <View style={[styles.bubble, { borderColor: color }]}>
        <AppText style={[styles.name, { color: readable(color, light) }]}>
          {isNumbered ? `Điểm đi ${index}` : 'Điểm đi'}
        </AppText>
        <AppText style={styles.address} numberOfLines={4}>
          {leg.Start_Address}
        </AppText>
      </View>
      <View style={[styles.way, { backgroundColor: color }]} />
      <View style={styles.end}>
        <AppText style={styles.measure}>{leg.Distance?.text}</AppText>
        {!!leg.Duration?.text && <AppText style={styles.measure}>{`Di chuyển ${leg.Duration.text}`}</AppText>}
        <View style={[styles.bubble, { borderColor: color }]}>
          <AppText style={[styles.name, ink('danger')]}>Điểm đến</AppText>
          <AppText style={styles.address} numberOfLines={4}>
            {leg.End_Address}
          </AppText>
        </View>
      </View>
    </View>
  );
}

/**
 * The bar `way` has no height: it relies on a row stretching its children to the tallest one. The
 * start bubble opts out with `flex-start` and keeps the height of its text. The padding above
 * `end` sets the destination lower than the start.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  legs: { padding: space.m, gap: space.s },
  leg: { flexDirection: 'row', gap: space.s },
  bubble: { flex: 1, alignSelf: 'flex-start', padding: space.s, borderWidth: 1, borderRadius: radius.m },
  name: { fontWeight: '600', textAlign: 'center' },
  address: { fontSize: font.tiny, textAlign: 'center' },
  way: { width: 10, borderRadius: 5 },
  end: { flex: 1, gap: space.xs, paddingTop: space.xl },
  measure: { fontSize: font.tiny, fontStyle: 'italic', textAlign: 'center' },
  totals: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'baseline',
    padding: space.l,
    boxShadow: shadow.raised,
  },
  total: { fontSize: 28, fontWeight: '700' },
  unit: { fontSize: 10 },
});
