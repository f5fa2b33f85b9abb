import { kinds, kindsOf, mayWrite } from './kinds';
import type { Request, Requests } from './rows';
import { noteOf } from './ways';

const isSame = (one: Request, other: Request) => one.id === other.id && one.planId === other.planId;

/** A request and its state as the server has them, to be compared. The manager's entries are not included. */
const standingOf = (row: Request) =>
  JSON.stringify([
    row.shiftChange,
    kindsOf(row).map(({ status, lock, lines }) => [row[status], row[lock], lines(row)]),
    row.shops.map((shop) => [shop.shopId, shop.lastStatus, shop.notes, shop.statusChangeShop, shop.isLockConfirm]),
  ]);

/** The manager's decisions and notes, to be compared. */
const enteredIn = (row: Request) =>
  JSON.stringify([
    kinds.map(({ decision, note }) => [Number(row[decision]), String(row[note] ?? '')]),
    row.shops.map((shop) => [Number(shop.status), Number(shop.confirm), noteOf(shop)]),
  ]);

/** The entered notes that the new row does not have, if they can still be written. */
const notesLeft = (entered: Request, row: Request) =>
  kindsOf(row)
    .filter(({ note, lock }) => mayWrite(row[lock]) && (entered[note] || null) !== (row[note] || null))
    .map(({ note }) => [note, entered[note]]);

/**
 * Returns the new list after a send, with the entries that the server does not have. If a request was changed or
 * decided meanwhile, only its notes are kept.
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
