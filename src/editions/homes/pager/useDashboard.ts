import { useForeground } from '@/core/events/hooks';
import { dataOf } from '@/core/request/dataOf';
import { useLoaded } from '@/core/view/useLoaded';
import { useOnSync } from '@/dashboards/home/summaries/useOnSync';
import { DashboardAPI, type DashboardItem } from '@/storage/dashboard/DashboardAPI';

/**
 * The items of the server's dashboard. They are loaded when the home opens, when a sync begins and at each return to
 * the application. After a failure, the old ones stay.
 */
export function useDashboard(isSyncing: boolean) {
  const { data: items = [], reload } = useLoaded(() => dataOf<DashboardItem[]>(DashboardAPI.GetDataDashboard));
  useForeground(reload);
  useOnSync(isSyncing, () => isSyncing && reload());
  return items;
}
