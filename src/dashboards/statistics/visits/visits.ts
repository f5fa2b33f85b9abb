import { listIn } from '@/core/format/read';
import type { Payload } from '@/core/request/identity';
import type { Cell } from '../../parts/FigureTable';

export interface Visit {
  EmployeeId?: number | null;
  EmployeeCode?: string | null;
  EmployeeName?: string | null;
  DayWorking?: string | number | null;
  timeWorking?: Cell;
}

/** The visits of a store against those that were planned. */
export interface Frequency {
  Actual?: Cell;
  Target?: Cell;
  percentValue?: Cell;
  lstAttendant?: Visit[];
  /** The employee whose results the page shows. */
  employeeId?: number | null;
  linkResult?: string | null;
}

/** Sorts the visits, the latest day first. `isFirst` marks the first of successive visits of one employee. */
export function visitsOf({ lstAttendant }: Frequency) {
  const visits = (listIn<Visit>(lstAttendant) ?? []).toSorted(({ DayWorking: one }, { DayWorking: other }) => {
    if (one === other) return 0;
    return (one ?? '') > (other ?? '') ? -1 : 1;
  });
  return visits.map((visit, index) => ({
    visit,
    isFirst: !visit.EmployeeId || visit.EmployeeId !== visits[index - 1]?.EmployeeId,
  }));
}

/** What the page with the results gets about the user and the store. */
export const resultPage = (employeeId: number | null | undefined, shopId: number | null | undefined): Payload => ({
  joiner: '&appShare=',
  record: ({ employee }) => ({ accountId: employee.accountId, employeeId, shopId: shopId ?? 0, isHistory: 1 }),
});
