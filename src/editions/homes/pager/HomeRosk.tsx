/*
 * Draws a home whose pager holds the sell-out and sell-in items of the dashboard. `Page` picks the
 * items by name, and `Card` chooses the chart for each.
 */
import { listIn } from '@/core/format/read';
import type { Navigation, ScreenProps } from '@/core/navigation/navigation';
import { DashboardSellInMYR } from '@/dashboards/home/bars/BarChartSummary';
import { DashboardRosk } from '@/dashboards/home/sellOut/DashboardRosk';
import type { DashboardItem } from '@/storage/dashboard/DashboardAPI';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { Pager } from './Pager';
import { PagerPage } from './PagerPage';
import { useDashboard } from './useDashboard';

export const HomeRosk = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

const shown = ['SELLOUT', 'SELLIN'];

function Page(home: HomeState) {
  // Filtered before the pager, which makes a page for each item; `Card` would treat an item of
  // another name as sell-out.
  const items = useDashboard(home.isSyncing).filter(({ pageName }) => shown.includes(pageName));
  return (
    <PagerPage {...home}>
      {items.length > 0 && (
        <Pager items={items} renderItem={(item) => <Card navigation={home.navigation} item={item} />} />
      )}
    </PagerPage>
  );
}

function Card({ navigation, item: { pageName, chartData } }: { navigation: Navigation; item: DashboardItem }) {
  if (pageName === 'SELLIN') return <DashboardSellInMYR navigation={navigation} typeDashboard={pageName} />;
  // Only the first row is drawn. With none, `sales` is undefined and the page stays blank.
  const [sales] = listIn(chartData) ?? [];
  return sales && <DashboardRosk data={sales} />;
}
