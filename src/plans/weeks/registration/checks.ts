import type { Checks, Stop } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { isOn, recordIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import type { PgPlanRow } from '@/storage/plans/shiftPlans';
import type { WeekKind } from './kinds';
import type { Request } from './rows';

/** The settings of the menu, as the server writes them. */
export interface MenuSettings {
  minChangeDate?: unknown;
  isCheckAl?: unknown;
  maxALMonth?: unknown;
}

export const settingsIn = (reportItem: unknown): MenuSettings => recordIn<MenuSettings>(reportItem) ?? {};

interface Week {
  /** As they are to be registered. */
  rows: readonly PgPlanRow[];
  kind: WeekKind;
  settings: MenuSettings;
}

const title = 'Chú ý';

const refusal = (text: string, row?: PgPlanRow, field?: string): Stop => ({ text, title, at: row && { row, field } });

/** The closing bracket is missing on purpose: the text has always been like this. */
const placeOf = ({ workDate, shopName }: PgPlanRow) => phrase`(Ngày: "${workDate}" - Shop: "${shopName}"`;

const hasYearlyLeave = ({ shiftType, shiftChange }: PgPlanRow) => [shiftType, shiftChange].includes('AL');

/** Whole days of yearly leave are limited by the month. */
function tooMuchLeave({ rows, kind, settings: { isCheckAl, maxALMonth } }: Week) {
  if (!kind.hasConfig || isCheckAl !== 1) return;
  const months = [...new Set(rows.map(({ monthValue }) => monthValue))];
  const month = months.find(
    (month) => rows.filter((row) => row.monthValue === month && hasYearlyLeave(row)).length > Number(maxALMonth),
  );
  return (
    month !== undefined &&
    refusal(
      phrase`Bạn không được phép đăng kí Nghỉ phép năm nguyên ngày (AL) quá ${Number(maxALMonth)} lần trong tháng ${month}`,
    )
  );
}

const isShort = (note: string | null) => String(note ?? '').length < shortestNote;

function faultOfRow(row: PgPlanRow, { rows, kind }: Week) {
  const isFree =
    !kind.needsEveryShift && rows.some(({ workDate, shiftType }) => workDate === row.workDate && shiftType);
  if (!row.shiftType && !isFree) return refusal(`Vui lòng chọn ca làm việc ${placeOf(row)}`, row, 'shiftType');
  const needsReason = kind.needsReasons && isOn(row.isNoteCopy) && row.shiftGroup === 'OFF';
  if (needsReason && isShort(row.notes)) return refusal(`Vui lòng nhập lí do nghỉ ${placeOf(row)}`, row, 'notes');
}

/** What a week needs before it is registered. */
export const weekChecks: Checks<Week> = [
  tooMuchLeave,
  (week) => {
    for (const row of week.rows) {
      const fault = faultOfRow(row, week);
      if (fault) return fault;
    }
  },
];

interface Asked extends Omit<Week, 'rows'> {
  row: PgPlanRow;
}

const noteIn = (note: string | null, { countsBlanks }: WeekKind) => (countsBlanks ? note : String(note ?? '').trim());

function tooLate({ row, kind, settings }: Asked) {
  const days = kind.hasNotice ? Number(settings.minChangeDate) || 0 : 0;
  const ahead = dayjs(row.workDate).diff(dayjs().startOf('day'), 'day');
  return days !== 0 && ahead <= days && refusal(`Ngày đổi ca phải sau ${days} ngày so với ngày hiện tại!`);
}

/** Minutes and their note belong together. With neither, a request is taken back. */
const together =
  (time: 'timeLate' | 'timeEarlier', note: 'noteLate' | 'noteEarlier') =>
  ({ row, kind }: Asked) => {
    const hasTime = Number(row[time]) > 0;
    const isFaulty = hasTime ? isShort(noteIn(row[note], kind)) : !!row[note];
    const text = 'Thời gian hoặc ghi chú không được để trống, ghi chú tối thiểu 5 ký tự';
    return isFaulty && refusal(text, row, hasTime ? note : time);
  };

/** What a request needs before it is sent to the managers. */
export const requestChecks: Record<Request, Checks<Asked>> = {
  shift: [
    tooLate,
    ({ row }) => !row.shiftChange && refusal('Ca chuyển không được để trống', row, 'shiftChange'),
    ({ row, kind }) =>
      isShort(noteIn(row.notes, kind)) &&
      refusal('Ghi chú không được để trống, ghi chú tối thiểu 5 ký tự', row, 'notes'),
  ],
  late: [together('timeLate', 'noteLate')],
  earlier: [together('timeEarlier', 'noteEarlier')],
};
