import { useRef } from 'react';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { type EmployeeStoreRow, isTicked, keepChoice, openChoice } from './choice';

/** The stores of an employee, with the supervisor's ticks for today. The ticks are saved on this phone only. */
export function useStoreChoice(employeeId: number, listed: EmployeeStoreRow[]) {
  const menuId = useAppState((state) => state.kpiinfo.id);
  /** The second of two quick taps may come before the next render. */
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
    /** Undefined until they are loaded. */
    stores: data,
    toggle: ({ shopId }: EmployeeStoreRow) =>
      show(latest.current.map((one) => (one.shopId === shopId ? { ...one, IsChose: isTicked(one) ? 0 : 1 } : one))),
    /** Unticks all stores. When the screen is opened again, it shows the server's ticks. */
    clear: () =>
      show(
        latest.current.map((one) => ({ ...one, IsChose: 0 })),
        [],
      ),
  };
}
