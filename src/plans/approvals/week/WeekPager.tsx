import { StyleSheet, View } from 'react-native';
import { Arrow } from '@/components/calendar/Arrow';
import { Carousel } from '@/components/carousel/Carousel';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { PlanWeek } from '@/storage/plans/shiftPlans';
import { touch } from '@/Themes/tokens';

interface Props {
  weeks: readonly PlanWeek[];
  index: number;
  onIndex: (index: number) => void;
}

/** The chosen week. A swipe or an arrow leads to another. */
export function WeekPager({ weeks, index, onIndex }: Props) {
  const { primary, white } = useColors();
  return (
    <View style={[styles.pager, { backgroundColor: primary }]}>
      <Arrow to="left" label="Tuần trước" color={white} onPress={() => index > 0 && onIndex(index - 1)} />
      <View style={styles.weeks}>
        <Carousel
          count={weeks.length}
          index={index}
          onIndex={onIndex}
          renderPage={(at) => (
            <AppText maxFontSizeMultiplier={1} style={[styles.label, { color: white }]}>
              {weeks[at]?.label}
            </AppText>
          )}
        />
      </View>
      <Arrow to="right" label="Tuần sau" color={white} onPress={() => index < weeks.length - 1 && onIndex(index + 1)} />
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flexDirection: 'row', alignItems: 'center' },
  weeks: { flex: 1, height: touch },
  label: { lineHeight: touch, fontWeight: '700', textAlign: 'center' },
});
