import { useRef } from 'react';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { type EmployeeStoreRow, isTicked, keepChoice, openChoice } from './choice';

/** The stores of an employee, and what the supervisor ticks for today. It lies on this phone only. */
export function useStoreChoice(employeeId: number, listed: EmployeeStoreRow[]) {
  const menuId = useAppState((state) => state.kpiinfo.id);
  /** For the second of two quick taps. */
  const latest = useRef<EmployeeStoreRow[]>([]);
  const { data, change } = useLoaded(async () => {
    latest.current = await openChoice(employeeId, menuId, listed);
    return latest.current;
  });
  const show = (stores: EmployeeStoreRow[], kept = stores) => {
    latest.current = stores;
    change(() => stores);
    return keepChoice(employeeId, menuId, kept);
  };
  return {
    /** Nothing until they are there. */
    stores: data,
    toggle: ({ shopId }: EmployeeStoreRow) =>
      show(latest.current.map((one) => (one.shopId === shopId ? { ...one, IsChose: isTicked(one) ? 0 : 1 } : one))),
    /** The next opening begins with the list of the server again. */
    clear: () =>
      show(
        latest.current.map((one) => ({ ...one, IsChose: 0 })),
        [],
      ),
  };
}
