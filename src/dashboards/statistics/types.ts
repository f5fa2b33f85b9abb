import type { Navigation } from '@/core/navigation/navigation';
import type { DashboardItem } from '@/storage/dashboard/DashboardAPI';

/** What each statistic of a store is drawn from. */
export interface StatisticProps {
  info: DashboardItem;
  navigation: Navigation;
}
