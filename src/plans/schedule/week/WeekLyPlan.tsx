import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { ScheduleDay, ScheduleDayPhoto } from '@/storage/plans/WorkingPlanAPI';
import { font, radius, shadow, space, touch } from '@/Themes/tokens';
import { showAttendance } from './AttendanceSheet';
import { changeDay } from './DaySheet';
import { type Schedule, storesOn, unsentIn } from './schedule';
import { useSchedule } from './useSchedule';
import { WeekPage } from './WeekPage';

/** The employee's working times week by week, and the changes that he proposes to his manager. */
export function WeekLyPlan({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN) || 'Lịch làm việc (WeekLy)';
  const { accent } = useColors();
  const plan = useSchedule(navigation);
  const { month, isSending, entries } = plan;
  const [selected, setSelected] = useState<string>();

  const press = ({ Date: date }: ScheduleDay, { rows }: Schedule) => {
    setSelected(selected === date ? undefined : date);
    const ofDay = rows.find(({ workDate }) => workDate === date);
    const photos = listIn<ScheduleDayPhoto>(ofDay?.photoList) ?? [];
    if (photos.length) void showAttendance(photos);
  };
  return (
    <Page>
      <HeaderCustom
        title={title}
        leftFunc={navigation.goBack}
        iconRight="cloud-upload-alt"
        rightFunc={plan.sendScheduleChanges}
        disabled={month.isLoading}
        busy={isSending}
      />
      <Press disabled={isSending} onPress={plan.chooseMonth} style={styles.month}>
        <AppText style={[styles.monthName, { color: accent }]}>
          {phrase`${month.period.monthname} ${month.period.yearname}`}
        </AppText>
        <Icon name="angle-right" size={18} color={accent} />
      </Press>
      <PeriodBody of={month} busyText="Đang cập nhật dữ liệu">
        {(schedule) => {
          const { weeks, page, leaveTypes } = schedule;
          const day = weeks.flatMap(({ days }) => days).find(({ Date: date }) => date === selected)?.Date;
          const change = (date: string) =>
            changeDay({
              day: date,
              stores: storesOn(schedule, date),
              leaveTypes,
              entries,
              onEntries: plan.setEntries,
              onChange: plan.add,
            });
          if (!weeks.length) return <EmptyState text="Không có dữ liệu" />;
          return (
            <>
              <Tabs
                tabs={weeks.map((week) => ({
                  key: week.fromDateWeek,
                  title: phrase`Tuần ${week.weekNum}`,
                  count: unsentIn(schedule, week) || undefined,
                  week,
                }))}
                index={page}
                onIndex={plan.setPage}
                renderPage={({ week }) => (
                  <WeekPage schedule={schedule} week={week} selected={day} onDay={(one) => press(one, schedule)} />
                )}
              />
              {day && !isSending && <AddButton onPress={() => change(day)} />}
            </>
          );
        }}
      </PeriodBody>
    </Page>
  );
}

function AddButton({ onPress }: { onPress: () => unknown }) {
  const { warning, black } = useColors();
  return (
    <Press aria-label="Thêm" onPress={onPress} style={[styles.add, { backgroundColor: warning }]}>
      <Icon name="plus" size={22} color={black} />
    </Press>
  );
}

const styles = StyleSheet.create({
  month: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s, paddingHorizontal: space.l },
  monthName: { fontSize: font.title, fontWeight: '700' },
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
