import { mondayOf } from '@/components/calendar/days';
import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import type { PgPlanRow, ShiftType } from '@/storage/plans/shiftPlans';
import type { PlanPhoto } from './planPhotos';

/** What the user has entered for a row and the server does not have. */
export interface Entry extends Partial<PgPlanRow> {
  /** A shift was chosen and still needs its note. */
  needsNote?: boolean;
  photos?: PlanPhoto[];
}

/** By the key of the row. */
export type Entries = Record<string, Entry>;

/** Whether the day of a row has another one with the same value. */
const isShared = (row: PgPlanRow, rows: readonly PgPlanRow[], name: 'shopId' | 'planId') =>
  rows.filter((one) => one.workDate === row.workDate && one[name] === row[name]).length > 1;

/**
 * The key of a row without a `planId` of its own. Only if its day lists the store twice does it contain the index,
 * which changes when rows are added.
 */
const unnumberedKey = (row: PgPlanRow, rows: readonly PgPlanRow[]) =>
  `${row.workDate}/${row.shopId}${isShared(row, rows, 'shopId') ? `/${row.stt}` : ''}`;

/** Identifies a row of a week after a reload. With a `planId` its index and its store may have changed. */
export const keyOf = (row: PgPlanRow, rows: readonly PgPlanRow[]) =>
  row.planId && !isShared(row, rows, 'planId') ? `${row.workDate}/${row.planId}` : unnumberedKey(row, rows);

/** A row as it is on the screen. */
export interface ShownRow extends PgPlanRow {
  key: string;
  /** As the server has it. */
  known: PgPlanRow;
  entry: Entry;
  /** The week has begun, so changes have to be requested. False for a copy, which is registered at any time. */
  mayAsk: boolean;
}

/** Whether the week has begun. Its number does not tell, because the numbers start again each year. */
const hasBegun = (workDate: string) => !mondayOf(dayjs(workDate)).isAfter(dayjs());

export const shownRows = (rows: readonly PgPlanRow[], entries: Entries, isCopy = false): ShownRow[] =>
  rows.map((known) => {
    const key = keyOf(known, rows);
    const entry = entries[key] ?? {};
    return { ...known, ...entry, key, known, entry, mayAsk: !isCopy && hasBegun(known.workDate) };
  });

/**
 * Returns the entries for newly loaded rows. A send may have given a row its `planId` and the chosen store. Values that
 * have arrived are removed, because they would hide later changes by others.
 */
export function carried(rows: readonly PgPlanRow[], entries: Entries, fresh: readonly PgPlanRow[]): Entries {
  const shown = shownRows(rows, entries);
  const now = shownRows(fresh, {});
  const numbered = new Map(now.filter(({ planId }) => planId).map((row) => [unnumberedKey(row, fresh), row]));
  const found = shown.map(
    (row) => (!row.planId && numbered.get(unnumberedKey(row, shown))) || now.find(({ key }) => key === row.key),
  );
  // A row whose store was changed again after the send has no match. It gets one of the remaining rows of its day.
  const came = now.filter((row) => !found.includes(row));
  const takeOf = (day: string) => {
    const index = came.findIndex(({ workDate }) => workDate === day);
    return index < 0 ? undefined : came.splice(index, 1)[0];
  };
  const moved = Object.fromEntries(
    shown.map(({ workDate, entry }, index) => {
      const row = found[index] ?? (entry.shopId && takeOf(workDate));
      return [row ? row.key : '', entry];
    }),
  );
  return Object.fromEntries(
    shownRows(fresh, moved).map(({ key, known, entry }) => [key, part(entry, (name) => differs(known, entry, name))]),
  );
}

/** What is asked for: another shift, coming late, leaving early. Each has its decision. */
const requests = {
  shift: {
    asked: ['shiftChange', 'notes'],
    more: ['shiftType', 'shiftTypeName', 'shiftChangeName', 'shiftGroup', 'needsNote', 'shopId', 'shopName'],
    decision: 'confirmShift',
  },
  late: { asked: ['timeLate', 'noteLate'], more: [], decision: 'confirmLate' },
  earlier: { asked: ['timeEarlier', 'noteEarlier'], more: [], decision: 'confirmEarlier' },
} as const;
export type Request = keyof typeof requests;

const isOf = (request: Request, name: string) => {
  const { asked, more } = requests[request];
  return [...asked, ...more].some((field) => field === name);
};

const part = (entry: Entry, isIn: (name: keyof Entry) => boolean): Entry =>
  Object.fromEntries(Object.entries(entry).filter(([name]) => isIn(name as keyof Entry)));

/**
 * Returns the rows and entries after the server has accepted a request: that of all rows, or of the row with the key
 * `only`.
 */
export function accepted(rows: readonly PgPlanRow[], entries: Entries, request: Request, only?: string) {
  const after = rows.map((row): [PgPlanRow, Entry] => {
    const key = keyOf(row, rows);
    const entry = entries[key] ?? {};
    if (only !== undefined && key !== only) return [row, entry];
    const sent = part(entry, (name) => isOf(request, name));
    const isSent = Object.keys(sent).length > 0;
    return [
      isSent ? { ...row, ...sent, [requests[request].decision]: 0 } : row,
      part(entry, (name) => !isOf(request, name)),
    ];
  });
  const changed = after.map(([row]) => row);
  return {
    rows: changed,
    // A row with another store may have another key.
    entries: Object.fromEntries(after.map(([row, entry]) => [keyOf(row, changed), entry])),
  };
}

/** Whether an entry differs from the row. All empty values are equal, and so is 0. */
const differs = (row: PgPlanRow, entry: Entry, name: keyof Entry) =>
  (entry[name] || null) !== ((row as Entry)[name] || null);

/**
 * Whether an entry differs from what the server has, in the columns of one request or, by default, in any. `needsNote`
 * does not count, because it is never sent.
 */
export const hasEntry = (row: PgPlanRow, entry: Entry = {}, request?: Request) =>
  (Object.keys(entry) as (keyof Entry)[]).some(
    (name) => name !== 'needsNote' && (!request || isOf(request, name)) && differs(row, entry, name),
  );

/** The shifts of the stores on a day. A shift that was chosen since replaces the registered one. */
const heldShifts = (rows: readonly ShownRow[], { workDate }: ShownRow) =>
  rows
    .filter((row) => row.workDate === workDate)
    .map(({ entry, shiftType }) => (entry.shiftChange === undefined ? shiftType : entry.shiftChange));

/** The shifts to choose from, each with whether a store of that day has it. */
export function shiftChoices(rows: readonly ShownRow[], row: ShownRow, listedBy: PgPlanRow | undefined = row) {
  const held = heldShifts(rows, row);
  return (listIn<ShiftType>(listedBy.shiftList) ?? []).map((shift) => ({ shift, isTaken: held.includes(shift.Code) }));
}

/** What a chosen shift changes in a row. */
export const chosenShift = ({ mayAsk }: ShownRow, { Code, Name }: ShiftType): Entry =>
  mayAsk ? { shiftChange: Code, shiftChangeName: Name } : { shiftType: Code, shiftTypeName: Name };

export const noShift: Entry = { shiftChange: null, shiftChangeName: null, notes: null, needsNote: false };

/**
 * The rows that a save registers. A change that the managers have refused is left out, unless another was chosen since.
 */
export const registered = (rows: readonly ShownRow[]): ShownRow[] =>
  rows.map((row) =>
    Number(row.confirmShift) < 0 && row.shiftChange === row.known.shiftChange ? { ...row, shiftChange: null } : row,
  );
