import { kindsOf, mayWrite } from './kinds';
import type { Request, Requests } from './rows';

const isSame = (one: Request, other: Request) => one.id === other.id && one.planId === other.planId;

/** What was written and did not go, for as long as it can be written. */
const notesLeft = (entered: Request, row: Request) =>
  kindsOf(row)
    .filter(({ note, lock }) => mayWrite(row[lock]) && (entered[note] || null) !== (row[note] || null))
    .map(({ note }) => [note, entered[note]]);

/** What the server has after a send, with the notes that did not go. The request itself may be another one by then. */
export const renewed = (known: Requests, fresh: Requests): Requests => ({
  ...fresh,
  rows: fresh.rows.map((row) => {
    const entered = known.rows.find((one) => one.isChanged && isSame(one, row));
    const notes = entered ? notesLeft(entered, row) : [];
    return notes.length ? { ...row, ...Object.fromEntries(notes), isChanged: true } : row;
  }),
});
