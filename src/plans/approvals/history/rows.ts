import type { Id } from '@/storage/rawReports/rawReports';

type Text = string | null;

/** A tab of decisions. */
export interface HistoryConfirmTab {
  tabName: Text;
  /** JSON: the `HistoryConfirmRow`s, by employee and day. */
  tabData: Text;
}

/** A request and what was decided about it. */
export interface HistoryConfirmRow {
  EmployeeId: Id;
  EmployeeName: Text;
  /** YYYYMMDD */
  AuditDate: string | number | null;
  ShopName: Text;
  Address?: Text;
  ShiftName?: Text;
  LastChangeName?: Text;
  NoteShift?: Text;
  ConfirmNote?: Text;
  TimeLate?: Text;
  NoteLate?: Text;
  ConfirmNoteLate?: Text;
  TimeEarlier?: Text;
  NoteEarlier?: Text;
  ConfirmNoteEarlier?: Text;
}

export interface HistoryConfirmEmployee {
  employeeId: Id;
  employeeName: Text;
  typeName: Text;
  /** The number of decisions on the employee's requests. */
  isData: number | null;
}
