import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import type {
  ScheduleChangeItem,
  ScheduleDay,
  ScheduleLeaveType,
  ScheduleWeek,
  StorePlanRow,
} from '@/storage/plans/WorkingPlanAPI';

export interface Week extends ScheduleWeek {
  days: ScheduleDay[];
}

/** A change that the employee proposes, in the form of a row of the plan. */
export type Change = Pick<StorePlanRow, 'shiftMode' | 'shopId' | 'workDate' | 'totalMinute' | 'note'> &
  Partial<StorePlanRow> & {
    /** The server has it, though the plan may not show it yet. */
    isSent?: boolean;
  };

/** The plan of a month. Its times are "HH:mm" or "". */
export interface Schedule {
  weeks: Week[];
  /** The index of the shown week. */
  page: number;
  rows: StorePlanRow[];
  leaveTypes: ScheduleLeaveType[];
  /** In the order in which they were made. */
  changes: Change[];
}

const timeOf = (moment: string | null) => /\d\d:\d\d/.exec(moment ?? '')?.[0] ?? '';

export function scheduleOf(weeks: readonly ScheduleWeek[], rows: readonly StorePlanRow[]): Schedule {
  return {
    weeks: weeks.map((week) => ({
      ...week,
      days: (listIn<ScheduleDay>(week.weekData) ?? []).sort((one, other) => (one.Date < other.Date ? -1 : 1)),
    })),
    page: Number(weeks[0]?.isWeekNum) || 0,
    rows: rows.map((row) => ({
      ...row,
      timeIn: timeOf(row.timeIn),
      timeOut: timeOf(row.timeOut),
      timeInUpdate: timeOf(row.timeInUpdate),
      timeOutUpdate: timeOf(row.timeOutUpdate),
    })),
    leaveTypes: listIn<ScheduleLeaveType>(rows[0]?.shitList) ?? [],
    changes: [],
  };
}

const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3));

/** A store's new times. */
export const storeChange = (
  { shopId, shopName, workDate, timeIn, timeOut }: StorePlanRow,
  note: string | null,
): Change => ({
  shiftMode: 'ON',
  shopId,
  shopName,
  workDate,
  timeIn,
  timeOut,
  totalMinute: minutesOf(timeOut ?? '') - minutesOf(timeIn ?? ''),
  note,
});

/**
 * Adds a change. It replaces an earlier one of the same store and day. Leave replaces all others of its day, but later
 * changes of stores do not replace leave.
 */
export const withChange = (changes: readonly Change[], change: Change): Change[] => [
  ...changes.filter(
    ({ workDate, shiftMode, shopId }) =>
      workDate !== change.workDate || (change.shiftMode === 'ON' && (shiftMode === 'OFF' || shopId !== change.shopId)),
  ),
  change,
];

/** The rows of the plan with the changes applied. */
const plannedRows = ({ rows, changes }: Schedule) =>
  changes.reduce(
    (known, { shiftMode, shopId, workDate, timeIn = '', timeOut = '', totalMinute }) =>
      known.map((row) =>
        row.shiftMode === 'ON' && row.workDate === workDate && (shiftMode === 'OFF' || row.shopId === shopId)
          ? { ...row, timeIn, timeOut, totalMinute }
          : row,
      ),
    rows,
  );

export const storesOn = (schedule: Schedule, date: string) =>
  plannedRows(schedule).filter(({ shiftMode, workDate }) => shiftMode === 'ON' && workDate === date);

const hoursOf = (rows: readonly Change[]) =>
  (
    rows.reduce((sum, { shiftMode, totalMinute }) => sum + (shiftMode === 'ON' ? Number(totalMinute) : 0), 0) / 60
  ).toFixed(1);

const isIn =
  ({ fromDateWeek, toDateWeek }: ScheduleWeek) =>
  ({ workDate }: Change) =>
    workDate >= fromDateWeek && workDate <= toDateWeek;

/** The planned hours of a week. */
export const weekHours = (schedule: Schedule, week: ScheduleWeek) => hoursOf(plannedRows(schedule).filter(isIn(week)));

export const unsent = ({ changes }: Schedule) => changes.filter(({ isSent }) => !isSent);
export const unsentIn = (schedule: Schedule, week: ScheduleWeek) => unsent(schedule).filter(isIn(week)).length;

/** The content of a day's card: its changes, or its plan if there are none. */
export function cardOf({ rows, changes }: Schedule, { Date: date, shiftMode }: ScheduleDay) {
  const isHere = ({ workDate }: Change) => workDate === date;
  const changed = changes.filter(isHere);
  const own: readonly Change[] = changed.length ? changed : rows.filter(isHere);
  const stores = own.filter((row) => row.shiftMode === 'ON' && row.timeIn);
  const leave = own.find((row) => row.shiftMode === 'OFF');
  const isWork = (shiftMode ?? 'ON') === 'ON';
  const heading = isWork && !leave ? `Cửa hàng trong ngày ${stores.length}` : 'Nghỉ phép';
  return {
    heading: `${heading} (${hoursOf(own)}h)`,
    stores: isWork ? stores : [],
    leave,
    isWaiting: changed.some(({ isSent }) => !isSent),
  };
}

/** Leave has no times of its own. */
const sentTime = (time: string | null | undefined) => `${time || '00:00'}:00`;

export const itemOf = ({
  shiftMode,
  shopId,
  workDate,
  shiftType,
  timeIn,
  timeOut,
  note,
}: Change): ScheduleChangeItem => ({
  shiftMode,
  shopId,
  workDate,
  shiftType: shiftType ?? null,
  timeIn: sentTime(timeIn),
  timeOut: sentTime(timeOut),
  note: note || null,
});

/** The day as YYYYMMDD, as photos have it. */
export const dayNumber = (date: string) => Number(dayjs(date).format('YYYYMMDD'));
