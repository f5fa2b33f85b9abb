/*
 * Shows one month of timesheets and keeps track of the week that the user looks at. The rows come
 * from `useMonthSheet`; the header opens the choice of the month, which carries the week chips
 * with it. A tap on a day opens its confirmation, and the confirmed day is written back into the
 * loaded rows that the list draws from.
 */
import { useState } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { URLDEFAULT } from '@/editions/config';
import { confirmDay } from './DayConfirmationSheet';
import { showMonth } from './MonthOfOne';
import { MonthPGView } from './MonthPGView';
import { type DayEntry, openingWeek, type Week, weeksOf, withDayOf } from './monthRows';
import { PersonWeek } from './PersonWeek';
import { useMonthSheet } from './useMonthSheet';
import { WeekChips } from './WeekChips';

const legend = {
  urlPage: `${URLDEFAULT}guid/timesheetguid.html`,
  pageName: 'Chú thích các kí hiệu chấm công',
};

/** The timesheets of a month: a supervisor sees the employees week by week, anybody else the whole month. */
export function PGTimeSheet({ navigation }: ScreenProps) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const isSupervisor = useAppState((state) => state.userinfo.groupType) === 'SUP';
  const sheet = useMonthSheet();
  const month = phrase`${sheet.period.monthname}/${sheet.period.year}`;
  // The week is stored with the month it was chosen in. After a change from 5/2024 to 6/2024 the
  // two texts differ, so the old choice no longer counts and `openingWeek` decides again, without
  // an effect that resets the state.
  const [chosen, setChosen] = useState<{ month: string; week: Week['value'] }>();

  const rows = sheet.data ?? [];
  const week = chosen?.month === month ? chosen.week : openingWeek(rows, dayjs().format('YYYY-MM-DD'));
  const search = () => {
    // The element is created once per tap with the week of that moment. `WeekChips` therefore
    // keeps later taps in its own state, while `setChosen` updates the page.
    const weeks = <WeekChips weeks={weeksOf(rows)} week={week} onWeek={(next) => setChosen({ month, week: next })} />;
    return sheet.choose((period) => chooseMonth(period, undefined, weeks));
  };
  const open = (day: DayEntry, hear?: (confirmed: DayEntry) => void) =>
    confirmDay(day, (confirmed) => {
      // `withDayOf` rebuilds only the rows with the same `employeeId` and returns the others
      // unchanged.
      sheet.change((all) => withDayOf(all, confirmed));
      hear?.(confirmed);
    });
  return (
    <Page>
      <HeaderCustom
        title={`${menuNameVN ?? 'Chấm công'} ${month}`}
        leftFunc={navigation.goBack}
        iconMiddle="searchengin"
        middleFunc={search}
        iconRight="info"
        rightFunc={() => navigation.navigate('WebView', legend)}
      />
      <PeriodBody of={sheet} busyText="Đang tải dữ liệu...">
        {(people) => (
          <GroupedList
            rows={people}
            extraData={week}
            renderRow={(row) =>
              isSupervisor ? (
                <PersonWeek row={row} week={week} onDay={(day) => open(day)} onAll={() => showMonth(row, open)} />
              ) : (
                <MonthPGView row={row} onDay={(day) => open(day)} />
              )
            }
          />
        )}
      </PeriodBody>
    </Page>
  );
}
