import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import type { MonthChoice } from '@/components/calendar/monthChoice';
import { toggled } from '@/components/chips/ChipBar';
import { PullDown } from '@/components/list/pullDown';
import { RowView } from '@/components/list/RowView';
import { chooseMonth } from '@/components/period/MonthSheet';
import { EmptyState } from '@/components/view/EmptyState';
import { listIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import type { MenuItem } from '@/core/state/types';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { PeriodPage } from '../../parts/PeriodPage';
import { startMonth } from '../../parts/startMonth';
import { EmployeeChoice } from './EmployeeChoice';
import {
  type EmployeeProgress,
  linesOf,
  type ProgressAttendantRow,
  type ProgressReportRow,
  progressOf,
  type Store,
} from './progress';
import { LineView } from './rows';

type Tables = Record<string, unknown>;

async function load({ month = 0, year = 0 }: MonthChoice): Promise<EmployeeProgress[] | undefined> {
  const [attendance, report] = await Promise.all([
    dataOf<Tables>((onTables) => DashboardAPI.GetDataProgressAttendant(month, year, onTables)),
    dataOf<Tables>((onTables) => DashboardAPI.GetDataProgressReport(month, year, onTables)),
  ]);
  return (
    report &&
    progressOf(listIn<ProgressReportRow>(report.table) ?? [], listIn<ProgressAttendantRow>(attendance?.table) ?? [])
  );
}

/** The progress of employees in a month: their attendance, and the sales in each of their stores. */
export function ProgressReport({ navigation, route }: ScreenProps<{ menuitem?: Partial<MenuItem> } | undefined>) {
  const month = usePeriodData<MonthChoice, EmployeeProgress[]>({ load, initialPeriod: startMonth });
  // The choice stays when the month changes.
  const [chosen, setChosen] = useState<EmployeeProgress>();
  const employees = <EmployeeChoice employees={month.data ?? []} chosen={chosen} onChoose={setChosen} />;
  return (
    <PeriodPage
      navigation={navigation}
      title={`${route.params?.menuitem?.menuNameVN ?? ''}  ${month.period.monthname}`}
      of={month}
      choose={(option, onPick) => chooseMonth(option, onPick, employees)}
      icon="search"
    >
      {(all) => (
        <Employees
          employees={chosen ? all.filter(({ employeeId }) => employeeId === chosen.employeeId) : all}
          reload={month.reload}
        />
      )}
    </PeriodPage>
  );
}

function Employees({ employees, reload }: { employees: readonly EmployeeProgress[]; reload: () => unknown }) {
  const [opened, setOpened] = useState<readonly Store[]>([]);
  return (
    <FlashList
      data={linesOf(employees, opened)}
      CellRendererComponent={RowView}
      getItemType={({ kind }) => kind}
      renderItem={({ item }) => <LineView line={item} onOpen={(store) => setOpened((all) => toggled(all, store))} />}
      showsVerticalScrollIndicator={false}
      ListEmptyComponent={<EmptyState text="Không có dữ liệu" />}
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={<PullDown refreshing={false} onRefresh={() => void reload()} />}
    />
  );
}
