import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import type { ScheduleDay, ScheduleDayPhoto } from '@/storage/plans/WorkingPlanAPI';
import { radius, shadow, space } from '@/Themes/tokens';
import { showAttendance } from './AttendanceSheet';
import { changeDay } from './DayChangeSheet';
import { type Schedule, storesOn, unsentIn } from './schedule';
import type { useSchedule } from './useSchedule';
import { WeekPage } from './WeekPage';

interface Props {
  schedule: Schedule;
  plan: ReturnType<typeof useSchedule>;
}

/** The weeks of a month, each with the number of its unsent changes, and a button to change the selected day. */
export function Weeks({ schedule, plan }: Props) {
  const { weeks, page, rows, leaveTypes } = schedule;
  const day = weeks.flatMap(({ days }) => days).find(({ Date: date }) => date === plan.selected)?.Date;
  const press = ({ Date: date }: ScheduleDay) => {
    plan.select(date === day ? undefined : date);
    const photos = listIn<ScheduleDayPhoto>(rows.find(({ workDate }) => workDate === date)?.photoList);
    if (photos?.length) void showAttendance(photos);
  };
  const tabs = weeks.map((week) => ({
    key: week.fromDateWeek,
    title: phrase`Tuần ${week.weekNum}`,
    count: unsentIn(schedule, week) || undefined,
    week,
  }));
  if (!weeks.length) return <EmptyState text="Không có dữ liệu" />;
  return (
    <>
      <Tabs
        tabs={tabs}
        index={page}
        onIndex={plan.setPage}
        renderPage={({ week }) => <WeekPage schedule={schedule} week={week} selected={day} onDay={press} />}
      />
      {day && !plan.isSending && (
        <AddButton
          onPress={() =>
            changeDay({
              day,
              stores: storesOn(schedule, day),
              leaveTypes,
              entries: plan.entries,
              onEntries: plan.setEntries,
              onChange: plan.add,
            })
          }
        />
      )}
    </>
  );
}

function AddButton({ onPress }: { onPress: () => unknown }) {
  const { warning, black } = useColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <Press aria-label="Thêm" onPress={onPress} style={[styles.add, { backgroundColor: warning, marginBottom: bottom }]}>
      <Icon name="plus" size={22} color={black} />
    </Press>
  );
}

const styles = StyleSheet.create({
  add: {
    position: 'absolute',
    right: space.l,
    bottom: space.xl,
    width: 56,
    height: 56,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: shadow.raised,
  },
});
