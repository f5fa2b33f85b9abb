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
      {/* The pages are as wide as the window from the start. If they became narrower after the first layout, a phone would
      stop at another week and load it. */}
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
      <View style={styles.left}>
        <Arrow to="left" label="Tuần trước" color={white} onPress={() => index > 0 && onIndex(index - 1)} />
      </View>
      <View style={styles.right}>
        <Arrow
          to="right"
          label="Tuần sau"
          color={white}
          onPress={() => index < weeks.length - 1 && onIndex(index + 1)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { height: touch },
  label: { lineHeight: touch, fontWeight: '700', textAlign: 'center', paddingHorizontal: touch },
  left: { position: 'absolute', left: 0 },
  right: { position: 'absolute', right: 0 },
});
