/*
 * Draws a home whose pager turns through the sales rows in the first dashboard item's `chartData`;
 * further items are not used.
 */
import { listIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { DashboardRosk } from '@/dashboards/home/sellOut/DashboardRosk';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { Pager } from './Pager';
import { PagerPage } from './PagerPage';
import { useDashboard } from './useDashboard';

export const HomeQVZ = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

/** A page for each row of the first item. */
function Page(home: HomeState) {
  const [item] = useDashboard(home.isSyncing);
  // Without an item or a list this is empty, and the pager is then left out together with its
  // height.
  const sales = listIn(item?.chartData) ?? [];
  return (
    <PagerPage {...home} syncText="Đang tải dữ liệu">
      {sales.length > 0 && <Pager items={sales} renderItem={(row) => <DashboardRosk data={row} />} />}
    </PagerPage>
  );
}
