import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { WeeklyConfirmWeek } from '@/storage/plans/WorkingPlanAPI';
import { font, radius, space } from '@/Themes/tokens';
import { type Person, peopleIn } from './people';

interface Props {
  weeks: readonly WeeklyConfirmWeek[];
  people: readonly Person[];
  index: number;
  onIndex: (index: number) => void;
}

/** The weeks, each with the number of employees who wait for a decision. */
export function WeekSlides({ weeks, people, index, onIndex }: Props) {
  const { accent, light } = useColors();
  return (
    <View style={{ backgroundColor: light }}>
      <Carousel
        count={weeks.length}
        index={index}
        onIndex={onIndex}
        renderPage={(index) =>
          weeks[index] && <Slide week={weeks[index]} count={peopleIn(people, weeks[index]).length} />
        }
      />
      <View style={styles.dots}>
        {weeks.map(({ weekNum }, weekIndex) => (
          <View key={weekNum} style={[styles.dot, { backgroundColor: accent }, weekIndex !== index && styles.away]} />
        ))}
      </View>
    </View>
  );
}

function Slide({ week: { weekByYear, fromDate, toDate }, count }: { week: WeeklyConfirmWeek; count: number }) {
  const { yellowdark, black, greylight } = useColors();
  return (
    <View style={styles.slide}>
      <View style={styles.week}>
        <AppText role="heading" style={styles.title}>
          {weekByYear}
        </AppText>
        <AppText style={[styles.days, { color: greylight }]}>{phrase`${fromDate} / ${toDate}`}</AppText>
      </View>
      <View style={[styles.count, { backgroundColor: yellowdark }]}>
        <AppText style={[styles.number, { color: black }]}>{count}</AppText>
        <AppText style={{ fontSize: font.small, color: black }}>Yêu cầu</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingHorizontal: space.l, paddingTop: space.m },
  week: { flex: 1 },
  title: { fontSize: font.large, fontWeight: '700' },
  days: { fontSize: font.small, fontStyle: 'italic' },
  count: {
    minWidth: 80,
    alignItems: 'center',
    borderRadius: radius.s,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
  },
  number: { fontSize: font.large, fontWeight: '700', fontStyle: 'italic' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: space.xs, padding: space.s },
  dot: { width: 8, height: 8, borderRadius: radius.round },
  away: { opacity: 0.4, transform: [{ scale: 0.7 }] },
});
