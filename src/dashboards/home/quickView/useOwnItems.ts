import { useForeground } from '@/core/events/hooks';
import { dataOf } from '@/core/request/dataOf';
import { useLoaded } from '@/core/view/useLoaded';
import { DashboardAPI, type DashboardItem } from '@/storage/dashboard/DashboardAPI';

/** Two stand there until the first reply. */
const placeholders: Partial<DashboardItem>[] = [{}, {}];

/** What the server has of who is signed in, loaded anew whenever the application comes to the front. */
export function useOwnItems() {
  const { data = placeholders, ...state } = useLoaded(() =>
    dataOf<Partial<DashboardItem>[]>(DashboardAPI.GetDataDashboard),
  );
  useForeground(state.reload);
  return { ...state, data };
}
