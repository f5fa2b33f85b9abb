import { useState } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Tabs } from '@/components/tabs/Tabs';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { listIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { told } from '@/core/request/told';
import type { MenuItem } from '@/core/state/types';
import { useLoaded } from '@/core/view/useLoaded';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { GET_ListWeek, type PlanWeek } from '@/storage/plans/shiftPlans';
import { runningWeek } from '../../parts/runningWeek';
import { EmployeeWeek } from './EmployeeWeek';
import type { ManagerPlanEmployee, ManagerPlanGroup } from './rows';
import { WeekPager } from './WeekPager';

/** Shows a manager the plans of the employees, week by week. */
export function ManagerPlan({ navigation, route }: ScreenProps<{ menuitem?: Partial<MenuItem> } | undefined>) {
  const { data: weeks, isLoading, reload } = useLoaded(() => GET_ListWeek().catch(told));
  return (
    <Page>
      <HeaderCustom title={route.params?.menuitem?.menuNameVN} leftFunc={navigation.goBack} />
      {weeks?.length ? (
        <PlansOfWeeks weeks={weeks} />
      ) : (
        <>
          <LoadingView isLoading={isLoading} title={busyText} />
          {!isLoading && <NoRows text="Chưa có tuần nào để xem" isKnown={!!weeks} onRetry={reload} />}
        </>
      )}
    </Page>
  );
}

const busyText = 'Đang cập nhật dữ liệu';

function PlansOfWeeks({ weeks }: { weeks: readonly PlanWeek[] }) {
  const running = runningWeek(weeks);
  const plans = usePeriodData({
    load: (at: number) =>
      dataOf<ManagerPlanGroup[]>((onGroups) =>
        DashboardAPI.GetDataManagerPlan(weeks[at]?.fromDate ?? null, weeks[at]?.toDate ?? null, onGroups),
      ),
    initialPeriod: running ? weeks.indexOf(running) : 0,
  });
  const [index, setIndex] = useState(0);
  return (
    <>
      <PeriodBody of={plans} busyText={busyText}>
        {(groups) => (
          <Tabs
            tabs={groups.map((group, index) => ({
              ...group,
              key: String(index),
              title: group.titleName,
              count: group.countItem ?? 0,
            }))}
            index={index}
            onIndex={setIndex}
            renderPage={({ dataDetail }) => (
              <GroupedList
                rows={listIn<ManagerPlanEmployee>(dataDetail) ?? []}
                renderRow={(employee) => <EmployeeWeek employee={employee} />}
              />
            )}
          />
        )}
      </PeriodBody>
      <WeekPager weeks={weeks} index={plans.period} onIndex={plans.show} />
    </>
  );
}
