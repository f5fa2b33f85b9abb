import { useForeground } from '@/core/events/hooks';
import { dataOf } from '@/core/request/dataOf';
import { useLoaded } from '@/core/view/useLoaded';
import { DashboardAPI, type DashboardItem } from '@/storage/dashboard/DashboardAPI';

/** Two empty items, shown until the first reply. */
const placeholders: Partial<DashboardItem>[] = [{}, {}];

/** Loads the statistics of the signed-in employee, and again whenever the application comes to the front. */
export function useOwnItems() {
  const { data = placeholders, ...state } = useLoaded(() =>
    dataOf<Partial<DashboardItem>[]>(DashboardAPI.GetDataDashboard),
  );
  useForeground(state.reload);
  return { ...state, data };
}
