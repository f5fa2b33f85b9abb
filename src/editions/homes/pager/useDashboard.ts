import { useForeground } from '@/core/events/hooks';
import { dataOf } from '@/core/request/dataOf';
import { useLoaded } from '@/core/view/useLoaded';
import { useOnSync } from '@/dashboards/home/summaries/useOnSync';
import { DashboardAPI, type DashboardItem } from '@/storage/dashboard/DashboardAPI';

/** What the server shows the employee: as each sync begins, and at each return. What fails leaves what is there. */
export function useDashboard(isSyncing: boolean) {
  const { data: items = [], reload } = useLoaded(() => dataOf<DashboardItem[]>(DashboardAPI.GetDataDashboard));
  useForeground(reload);
  useOnSync(isSyncing, () => isSyncing && reload());
  return items;
}
