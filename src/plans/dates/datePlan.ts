import type { Marks } from '@/components/calendar/marks';
import { dayjs } from '@/core/format/dates';
import { isOn, listIn } from '@/core/format/read';
import { finder } from '@/core/format/text';
import type { Id } from '@/storage/rawReports/rawReports';
import type { Kind } from './kinds';
import type { SrPlanMark, SrPlanRow, SrPlanTables } from './rows';

export interface PlanRow extends SrPlanRow {
  /** The index in the whole list, whatever the search shows. */
  place: number;
  /** The server has a change of the store, or may have one, and nobody has decided on it. */
  isWaiting: boolean;
  /** Its note was written here, and the server does not have it. */
  isNoted?: boolean;
}

/** A leave, or a reason. */
export interface Option {
  id: Id;
  name: string;
  group: string | null;
}

/** The plan of a date, with the user's changes. */
export interface DatePlan {
  /** The day itself, then its stores. */
  rows: PlanRow[];
  leaves: Option[];
  reasons: Option[];
  /** The indexes of the rows that have no switch on a day off. */
  locks: number[];
  marks: Marks;
  search: string;
  /** Something was switched or chosen. A note alone is nothing to send. */
  isChanged: boolean;
}

export const noLeave = 'Chọn loại nghỉ phép';
export const noReason = 'Chọn lí do thay đổi';

const placesIn = (text: unknown) =>
  (listIn<{ MainIndex: unknown }>(text) ?? []).map(({ MainIndex }) => Number(MainIndex));

const optionsIn = (text: unknown, { id, name, group }: Record<keyof Option, string>): Option[] =>
  (listIn(text) ?? []).map((option) => ({
    id: option[id] as Id,
    name: String(option[name] ?? ''),
    group: (option[group] as string) ?? null,
  }));

const hasRequest = ({ lastStatus }: SrPlanRow) => lastStatus === 'ADD' || lastStatus === 'DEL';
const isDecided = ({ confirmShop }: SrPlanRow) => isOn(confirmShop, 1) || isOn(confirmShop, -1);

export const isChangedStore = (row: PlanRow) => hasRequest(row) && isOn(row.confirmShop, 3);

export function planOf({ table1, table, table2 }: SrPlanTables, { leaveFields, hasLockList }: Kind): DatePlan {
  const [day] = table1;
  const ownLocks = hasLockList ? placesIn(table2[0]?.mListIndex) : [];
  return {
    rows: table1.map((row, index) => ({
      ...row,
      shiftChange: row.shiftChange === noLeave ? null : row.shiftChange,
      reasonName: row.reasonName === noReason ? null : row.reasonName,
      place: index,
      isWaiting: hasRequest(row) && !isDecided(row),
    })),
    leaves: optionsIn(day?.shiftList, { ...leaveFields, name: 'Name' }),
    reasons: optionsIn(day?.refList, { id: 'Id', name: 'title', group: 'Ref_Code' }),
    locks: ownLocks.length ? ownLocks : placesIn(day?.listIndex),
    marks: buildMarkedDates(table),
    search: '',
    isChanged: false,
  };
}

const buildMarkedDates = (marks: readonly SrPlanMark[]): Marks =>
  Object.fromEntries(
    marks.map(({ planDate, colorPlan }) => [
      dayjs(planDate).format('YYYY-MM-DD'),
      { dotColor: colorPlan ?? undefined },
    ]),
  );

/** Whether leave can be asked for on the day. If not, the day is left out of the list. */
export const isShownDay = ({ checkWP }: PlanRow) => Number(checkWP) > 0;

/** The day, if it is shown at all, and the stores that contain the search text. */
export function filterStores({ rows, search }: DatePlan): PlanRow[] {
  const found = finder(search);
  return rows.filter((row) => (row.place ? found(row.shopName, row.address, row.shopCode) : isShownDay(row)));
}

export const hasEntries = ({ isChanged, rows }: DatePlan) => isChanged || rows.some(({ isNoted }) => isNoted);

const withRow = (plan: DatePlan, index: number, values: Partial<PlanRow>): DatePlan => ({
  ...plan,
  rows: plan.rows.map((row) => (row.place === index ? { ...row, ...values } : row)),
});

export function toggleStore(plan: DatePlan, { place, statusMain, isWaiting }: PlanRow, on: boolean): DatePlan {
  // A store that is as planned again needs no request, unless the server may still have one for the opposite.
  const isBack = isOn(statusMain ?? 0) === on && !isWaiting;
  const lastStatus = isBack ? null : on ? 'ADD' : 'DEL';
  const switched = withRow(plan, place, { status: on ? 1 : 0, lastStatus, confirmShop: 3 });
  return { ...withRow(switched, 0, { lastStatus }), isChanged: true };
}

export const editRowNote = (plan: DatePlan, { place }: PlanRow, notes: string) =>
  withRow(plan, place, { notes, isNoted: true });

/** Removes the switches of the stores in `plan.locks` on a day off, otherwise shows them. */
const withLocks = (plan: DatePlan, isOff: boolean): DatePlan => ({
  ...plan,
  rows: plan.rows.map((row) => (plan.locks.includes(row.place) ? { ...row, isLocked: isOff ? 1 : 0 } : row)),
});

const changedDay = (plan: DatePlan, values: Partial<PlanRow>) => ({ ...withRow(plan, 0, values), isChanged: true });

export const chooseLeave = (plan: DatePlan, { name, group }: Option) =>
  withLocks(changedDay(plan, { shiftChange: name, reasonName: null, ref_Code: group, supConfirm: 3 }), group === 'OFF');

export const clearLeave = (plan: DatePlan) =>
  withLocks(
    changedDay(plan, { shiftChange: null, reasonName: null, ref_Code: null, notes: null, supConfirm: 0 }),
    false,
  );

export function chooseReason(plan: DatePlan, { name, group }: Option, { reasonLocks }: Kind) {
  const chosen = changedDay(plan, { reasonName: name });
  return reasonLocks ? withLocks(chosen, group === 'OFF') : chosen;
}

export const clearReason = (plan: DatePlan) =>
  changedDay(plan, { reasonName: null, notes: null, ref_Code: plan.rows[0]?.shiftChange ? 'OFF' : null });

/** The reasons for the chosen leave, or else those for a day at work. */
export const reasonsToChoose = ({ rows: [day], reasons }: DatePlan) =>
  reasons.filter(({ group }) => group === (day?.ref_Code ?? 'ON'));

export const leaveOf = ({ rows: [day], leaves }: DatePlan) => leaves.find(({ name }) => name === day?.shiftChange);
/** The row only has the name of the reason, which reasons of other groups may share. */
export const reasonOf = (plan: DatePlan) =>
  [...reasonsToChoose(plan), ...plan.reasons].find(({ name }) => name === plan.rows[0]?.reasonName);
/** Whether the user tells the reason in their own words. Only then is the note of the day sent. */
export const hasOwnReason = (plan: DatePlan) => isOn(reasonOf(plan)?.id, 100);

/**
 * Marks changed stores as waiting for a decision. This is also needed after a lost send: the server may have the
 * change, so taking it back has to be sent.
 */
export const waiting = (plan: DatePlan): DatePlan => ({
  ...plan,
  rows: plan.rows.map((row) => ({ ...row, isWaiting: row.isWaiting || isChangedStore(row) })),
});

/**
 * The plan after the server has accepted it. Notes of unchanged stores were not sent, so they still count as entries.
 */
export const accepted = (plan: DatePlan): DatePlan => ({
  ...plan,
  rows: waiting(plan).rows.map((row) => ({
    ...row,
    isNoted: row.isNoted && row.place > 0 && !isChangedStore(row),
  })),
  isChanged: false,
});

/** The plan as it was loaded after a send, with the unsent notes that can still be changed. */
export const renewed = (known: DatePlan, fresh: DatePlan): DatePlan => ({
  ...fresh,
  rows: fresh.rows.map((row) => {
    const noted = known.rows.find(({ isNoted, shopId }) => isNoted && shopId === row.shopId);
    return noted && !isOn(row.isLockStatus) ? { ...row, notes: noted.notes, isNoted: true } : row;
  }),
});
