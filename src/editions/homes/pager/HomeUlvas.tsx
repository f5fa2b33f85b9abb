/*
 * Draws a home whose pager has a page for each dashboard item, in the order of `useDashboard`.
 * `Card` chooses the chart by `pageName`.
 */
import type { Navigation, ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { DashboardSellInMYR } from '@/dashboards/home/bars/BarChartSummary';
import { DashboardRouting } from '@/dashboards/home/routing/DashboardRouting';
import { summaryIn } from '@/dashboards/home/routing/days';
import { DashBoardTargetMYR } from '@/dashboards/home/targets/DashBoardTargetMYR';
import type { DashboardItem } from '@/storage/dashboard/DashboardAPI';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { Pager } from './Pager';
import { PagerPage } from './PagerPage';
import { useDashboard } from './useDashboard';

export const HomeUlvas = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  // Nothing is filtered out, and the pager is drawn for an empty list too, so its height is held
  // while there are no items.
  const items = useDashboard(home.isSyncing);
  return (
    <PagerPage {...home}>
      <Pager items={items} renderItem={(item) => <Card navigation={home.navigation} item={item} />} />
    </PagerPage>
  );
}

function Card({ navigation, item }: { navigation: Navigation; item: DashboardItem }) {
  const { light } = useColors();
  const { pageName } = item;
  // `summaryIn` takes a list, so the single item is wrapped in one.
  if (pageName === 'ROUTING') return <DashboardRouting navigation={navigation} data={summaryIn([item])} />;
  if (pageName === 'SELLIN') return <DashboardSellInMYR navigation={navigation} typeDashboard={pageName} />;
  // Takes in all remaining names, so an item with a new name is shown as a target, not as an empty
  // page.
  return <DashBoardTargetMYR navigation={navigation} typeDashboard={pageName} bgViewItem={light} />;
}
