/*
 * Draws a home with a single routing dashboard inside `PagerPage`, taken from the first item of
 * `useDashboard`.
 */
import { View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { DashboardRouting } from '@/dashboards/home/routing/DashboardRouting';
import type { RoutingSummary } from '@/dashboards/home/routing/days';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { pagerHeight } from './Pager';
import { PagerPage } from './PagerPage';
import { useDashboard } from './useDashboard';

export const HomeNolwen = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  // In this edition, an item of the dashboard is itself the summary of the routing.
  const [routing] = useDashboard(home.isSyncing) as RoutingSummary[];
  // The box is at least 240 points high even before there is an item, so what follows it does not
  // jump when the data comes. Larger content can still stretch it.
  return (
    <PagerPage {...home}>
      <View style={{ minHeight: pagerHeight }}>
        {routing && <DashboardRouting navigation={home.navigation} data={routing} />}
      </View>
    </PagerPage>
  );
}
