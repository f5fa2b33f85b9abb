import type { Check, Stop } from '@/core/checks/checks';
import type { Flag } from '@/core/format/read';
import { isOn } from '@/core/format/read';
import type { Id } from '@/storage/rawReports/rawReports';

type Text = string | null;

/** A store on the chosen day. */
export interface DayPlanRow {
  /** Tells the rows of the day apart; a store may have several. */
  stt: number;
  shopId: Id;
  shopName: Text;
  shopCode: Text;
  address: Text;
  shiftView: Text;
  dateView: Text;
  /** Sent back unchanged. */
  planDate: Text;
  isWorking: Flag;
  isEdit: Flag;
  shiftChange: Text;
  notes: Text;
  /** Any decision closes the request for another shift. In `supConfirmLate` only an approval does. */
  supConfirm: Flag;
  supNote: Text;
  titleChangeShift: Text;
  colorChangeShift: Text;
  timeLate: Flag;
  noteLate: Text;
  supConfirmLate: Flag;
  supNoteLate: Text;
  titleWorkingLate: Text;
  colorWorkingLate: Text;
}

/** The shown rows. `saved` has the switches as the server has them, and is undefined after a lost send. */
export interface Day {
  rows: DayPlanRow[];
  saved?: DayPlanRow[];
}

const isWorking = (row: DayPlanRow | undefined) => isOn(row?.isWorking);

export const hasTurned = ({ rows, saved }: Day) =>
  !saved || rows.some((row, index) => isWorking(row) !== isWorking(saved[index]));

/** Turns all rows of the store, each from its own state. */
export const turned = (rows: readonly DayPlanRow[], shopId: Id) =>
  rows.map((row) => (row.shopId === shopId ? { ...row, isWorking: isWorking(row) ? 0 : 1 } : row));

export const isChangeClosed = ({ supConfirm }: DayPlanRow) => (supConfirm ?? '') !== '';
export const isLateClosed = ({ supConfirmLate }: DayPlanRow) => isOn(supConfirmLate);

const shortest = 10;

const refusal = (text: string, field: keyof DayPlanRow): Stop => ({ text, title: 'Chú ý', at: { field } });

const closed: Stop = { text: 'Dữ liệu đã khóa, yêu cầu của bạn đã được xác nhận', title: 'Thông báo' };

/** Spaces count towards the length of a reason. */
const noteFault = (note: Text | undefined, field: keyof DayPlanRow, what: string) => {
  if (note === null || note === undefined) return refusal(`Vui lòng nhập lí do ${what}`, field);
  return note.length < shortest && refusal(`Lí do ${what} quá ngắn, vui lòng nhập lại (Tối thiểu 10 kí tự)`, field);
};

export const changeChecks: Check<DayPlanRow>[] = [
  (row) => isChangeClosed(row) && closed,
  ({ shiftChange }) => !shiftChange && refusal('Vui lòng chọn ca chuyển trước khi lưu', 'shiftChange'),
  ({ notes }) => noteFault(notes, 'notes', 'chuyển ca'),
];

export const lateChecks: Check<DayPlanRow>[] = [
  (row) => isLateClosed(row) && closed,
  ({ timeLate }) => !Number(timeLate) && refusal('Vui lòng chọn thời gian đi trễ lớn hơn 0', 'timeLate'),
  ({ noteLate }) => noteFault(noteLate, 'noteLate', 'đi trễ, về sớm'),
];
