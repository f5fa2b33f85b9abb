import { kinds, kindsOf, mayWrite } from './kinds';
import type { Request, Requests } from './rows';
import { noteOf } from './ways';

const isSame = (one: Request, other: Request) => one.id === other.id && one.planId === other.planId;

/** What is asked for and what has become of it, by the server alone. */
const standingOf = (row: Request) =>
  JSON.stringify([
    row.shiftChange,
    kindsOf(row).map(({ status, lock, lines }) => [row[status], row[lock], lines(row)]),
    row.shops.map((shop) => [shop.shopId, shop.lastStatus, shop.notes, shop.statusChangeShop, shop.isLockConfirm]),
  ]);

/** What a manager enters. */
const enteredIn = (row: Request) =>
  JSON.stringify([
    kinds.map(({ decision, note }) => [Number(row[decision]), String(row[note] ?? '')]),
    row.shops.map((shop) => [Number(shop.status), Number(shop.confirm), noteOf(shop)]),
  ]);

/** What was written and did not go, for as long as it can be written. */
const notesLeft = (entered: Request, row: Request) =>
  kindsOf(row)
    .filter(({ note, lock }) => mayWrite(row[lock]) && (entered[note] || null) !== (row[note] || null))
    .map(({ note }) => [note, entered[note]]);

/**
 * What the server has after a send, with what did not go. A request may be another one by then, or decided: only its
 * notes stay.
 */
export const renewed = (known: Requests, fresh: Requests): Requests => ({
  ...fresh,
  rows: fresh.rows.map((row) => {
    const entered = known.rows.find((one) => one.isChanged && isSame(one, row));
    if (!entered || enteredIn(entered) === enteredIn(row)) return row;
    if (standingOf(entered) === standingOf(row)) return { ...entered, place: row.place };
    const notes = notesLeft(entered, row);
    return notes.length ? { ...row, ...Object.fromEntries(notes), isChanged: true } : row;
  }),
});
