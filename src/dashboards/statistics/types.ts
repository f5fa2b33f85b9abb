import type { Navigation } from '@/core/navigation/navigation';
import type { DashboardItem } from '@/storage/dashboard/DashboardAPI';

/** The props of each statistic of a store. */
export interface StatisticProps {
  info: DashboardItem;
  navigation: Navigation;
}
