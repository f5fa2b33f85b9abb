import { isOn } from '@/core/format/read';
import type { Cell } from '../../parts/FigureTable';

/** Somebody who is planned at a store. */
export interface PlannedPerson {
  FullName?: string | null;
  /** What he sells. */
  CategoryName?: string | null;
  /** 0: nobody yet. */
  EmployeeId?: Cell;
  ShiftName?: Cell;
  /** Its hours. */
  TimeShift?: Cell;
  /** JSON: his days. */
  DataPlan?: string | null;
}

/** The shift with its hours; nothing where nobody is planned. */
export function shiftOf({ EmployeeId, ShiftName, TimeShift }: PlannedPerson): string {
  if (isOn(EmployeeId, 0)) return '';
  const name = String(ShiftName ?? '');
  return name === 'OFF' || !TimeShift ? name : `${name}: ${TimeShift}`;
}
