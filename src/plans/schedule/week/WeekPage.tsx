import { ScrollView, StyleSheet } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { ScheduleDay } from '@/storage/plans/WorkingPlanAPI';
import { font, space } from '@/Themes/tokens';
import { DayPlan } from './DayPlan';
import { type Schedule, type Week, weekHours } from './schedule';

interface Props {
  schedule: Schedule;
  week: Week;
  selected: string | undefined;
  onDay: (day: ScheduleDay) => void;
}

/** Hours that a week should have. */
const fullWeek = 48;

export function WeekPage({ schedule, week, selected, onDay }: Props) {
  const { red, success, backgroundContent } = useColors();
  const hours = weekHours(schedule, week);
  const color = readable(Number(hours) < fullWeek ? red : success, backgroundContent);
  return (
    <ScrollView contentContainerStyle={styles.days}>
      <AppText style={[styles.total, { color }]}>{`Tổng thời gian: ${hours}h`}</AppText>
      {week.days.map((day) => (
        <DayPlan
          key={day.Date}
          schedule={schedule}
          day={day}
          isSelected={day.Date === selected}
          onPress={() => onDay(day)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // The button above the list must not cover the last day.
  days: { paddingBottom: 96 },
  total: { fontSize: font.title, fontWeight: '700', textAlign: 'center', padding: space.m },
});
