/*
 * Shows one month's market figures. `usePeriodData` calls the loader for the current period, and
 * `PeriodPage` receives its result together with the month picker. The rows then go to the list
 * along with the period, from which the list makes its heading.
 */
import type { MonthChoice } from '@/components/calendar/monthChoice';
import { chooseMonth } from '@/components/period/MonthSheet';
import type { ScreenProps } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { useAppState } from '@/core/state/store';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { PeriodPage } from '../../parts/PeriodPage';
import { startMonth } from '../../parts/startMonth';
import { OverviewRows } from './OverviewRows';
import type { MarketOverviewRow } from './overview';

async function marketOf({ year = 0, month = 0 }: MonthChoice) {
  const rows = await dataOf<MarketOverviewRow[]>((onRows) => DashboardAPI.MaketOverView(month, year, onRows));
  // Number 0 and text '0' both pass, since the code is compared as text; a missing code becomes
  // 'null' or 'undefined' and is dropped. Undefined rows stay undefined, which differs from an
  // empty list.
  return rows?.filter(({ provinceCode }) => String(provinceCode) === '0');
}

/** The targets of the whole market in a month, and what was reached. */
export function HomeOverview({ navigation }: ScreenProps) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const market = usePeriodData<MonthChoice, MarketOverviewRow[]>({ load: marketOf, initialPeriod: startMonth });
  return (
    <PeriodPage
      navigation={navigation}
      title={menuNameVN}
      of={market}
      choose={chooseMonth}
      icon="search"
      busyText="Đang tải..."
    >
      {(rows) => <OverviewRows rows={rows} filter={market.period} />}
    </PeriodPage>
  );
}
