import { groupedBy } from '@/core/format/lists';
import type { IssueDay, Status } from './days';

export interface Employee {
  employeeId: number;
  name: string;
  count: number;
  /** Undefined if the days are always shown. */
  isOpen?: boolean;
}

export type Item = { employee: Employee; day?: undefined } | { day: IssueDay; employee?: undefined };

/** Lists the days under their employees. Decided and locked days are hidden until their employee is opened. */
export function itemsOf(days: readonly IssueDay[], status: Status, opened: readonly number[]): Item[] {
  return [...groupedBy(days, 'employeeId')].flatMap(([employeeId, own]): Item[] => {
    const isOpen = status > 2 ? opened.includes(employeeId) : undefined;
    const employee = { employeeId, name: own[0]?.employeeName ?? '', count: own.length, isOpen };
    return [{ employee }, ...(isOpen === false ? [] : own.map((day) => ({ day })))];
  });
}
