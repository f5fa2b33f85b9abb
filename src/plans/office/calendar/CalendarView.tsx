import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { Arrow } from '@/components/calendar/Arrow';
import { MonthGrid } from '@/components/calendar/MonthGrid';
import { PullDown } from '@/components/list/pullDown';
import { PeriodBody } from '@/components/period/PeriodBody';
import { dayjs } from '@/core/format/dates';
import { ToastError } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { usePeriodData } from '@/core/view/usePeriodData';
import { type OfficeDayCell, WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { font, space } from '@/Themes/tokens';
import { DayCell } from './DayCell';
import { cellsOf, summaryOf } from './month';
import { PlanDetailByDay } from './PlanDetailByDay';
import { SummaryPlanMonth } from './SummaryPlanMonth';

/** Months are "YYYY-MM". */
const load = (month: string) => WorkingPlanAPI.PlanOfficeByMonth(dayjs(month).year(), dayjs(month).month() + 1, 0);

/** The month of the signed-in employee, with the details of the chosen day. */
export function CalendarView() {
  const { light } = useColors();
  const page = useRef<ScrollViewInstance>(null);
  const month = usePeriodData({ load, initialPeriod: dayjs().format('YYYY-MM'), onError: ToastError });
  /** The index of the cell, because the grid may show two days with the same number. */
  const [chosen, setChosen] = useState<number>();
  const turn = (months: number) => {
    setChosen(undefined);
    void month.show(dayjs(month.period).add(months, 'month').format('YYYY-MM'));
  };
  return (
    <ScrollView ref={page} refreshControl={<PullDown refreshing={false} onRefresh={() => void month.reload()} />}>
      {/* The totals keep their space while a month loads, so that the arrows stay under the finger. */}
      <View style={month.isLoading && styles.hidden}>
        <SummaryPlanMonth items={summaryOf(month.data ?? [])} />
      </View>
      <View style={styles.month}>
        <Arrow to="left" label="Tháng trước" onPress={() => turn(-1)} />
        <AppText role="heading" style={styles.title}>
          {dayjs(month.period).format('[Tháng] M YYYY')}
        </AppText>
        <Arrow to="right" label="Tháng sau" onPress={() => turn(1)} />
      </View>
      <PeriodBody of={month} busyText="Đang cập nhật dữ liệu">
        {(weeks) => {
          const cells = cellsOf(weeks);
          const cell = chosen === undefined ? undefined : cells[chosen];
          const groundOf = (day: OfficeDayCell) => (day === cell ? '#e0e0e0' : light);
          return (
            <>
              <MonthGrid
                days={cells}
                colorOf={groundOf}
                renderDay={(day) => <DayCell day={day} ground={groundOf(day)} />}
                onDay={(day) => setChosen(day === cell ? undefined : cells.indexOf(day))}
              />
              {cell && (
                // On a small phone the details are below the visible part.
                <View onLayout={() => page.current?.scrollToEnd()}>
                  <PlanDetailByDay key={chosen} cell={cell} onChange={month.reload} />
                </View>
              )}
            </>
          );
        }}
      </PeriodBody>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  month: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: space.s },
  title: { fontSize: font.title, fontWeight: '700' },
});
