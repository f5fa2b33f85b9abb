import type { MonthChoice } from '@/components/calendar/monthChoice';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { useAppState } from '@/core/state/store';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { startMonth } from '../../parts/startMonth';
import { OverviewRows } from './OverviewRows';
import type { MarketOverviewRow } from './overview';

async function marketOf({ year = 0, month = 0 }: MonthChoice) {
  const rows = await dataOf<MarketOverviewRow[]>((onRows) => DashboardAPI.MaketOverView(month, year, onRows));
  return rows?.filter(({ provinceCode }) => provinceCode === 0);
}

/** Targets of the whole market in a month, and what came of them. */
export function HomeOverview({ navigation }: ScreenProps) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const market = usePeriodData<MonthChoice, MarketOverviewRow[]>({ load: marketOf, initialPeriod: startMonth });
  return (
    <Page>
      <HeaderCustom
        title={menuNameVN}
        leftFunc={navigation.goBack}
        iconRight="search"
        rightFunc={() => void market.choose(chooseMonth)}
      />
      <PeriodBody of={market} busyText="Đang tải...">
        {(rows) => <OverviewRows rows={rows} filter={market.period} />}
      </PeriodBody>
    </Page>
  );
}
