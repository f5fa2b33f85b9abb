import { isOn } from '@/core/format/read';
import type { Cell } from '../../parts/FigureTable';

/** Somebody who is planned at a store. */
export interface PlannedPerson {
  FullName?: string | null;
  /** What the employee sells. */
  CategoryName?: string | null;
  /** 0: nobody yet. */
  EmployeeId?: Cell;
  ShiftName?: Cell;
  /** The hours of the shift. */
  TimeShift?: Cell;
  /** JSON: the days that are planned. */
  DataPlan?: string | null;
}

/** The shift with its hours; "" if nobody is planned yet. */
export function shiftOf({ EmployeeId, ShiftName, TimeShift }: PlannedPerson): string {
  if (isOn(EmployeeId, 0)) return '';
  const name = String(ShiftName ?? '');
  return name === 'OFF' || !TimeShift ? name : `${name}: ${TimeShift}`;
}
