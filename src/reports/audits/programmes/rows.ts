import { removeDuplicate } from '@/core/format/lists';
import type { WorkInfo } from '@/core/state/types';
import type { Answer } from '@/storage/audits/programmes/answers';
import type { Programme, ProgrammeItem } from '@/storage/audits/programmes/programmes';
import { isAdded } from '@/storage/audits/programmes/uploadAuditDisplay';

/** What an item asks for: the numbers of its settings say which inputs it has. */
type Asks = Pick<ProgrammeItem, 'kpi1' | 'kpi2' | 'kpi3' | 'kpi5' | 'kpi7' | 'kpi1Holder' | 'kpi2Holder'>;

/** An item of a programme, or one that the user added, with its saved answer. */
export interface AuditRow extends Partial<Answer> {
  /** Identifies the row within the audit. */
  key: string;
  name: string | null;
  /** Undefined for the row that says that nothing has changed. */
  asks?: Asks;
}

export const keyOf = ({ displayRef, itemId, target }: Partial<Answer>) =>
  `${isAdded({ target }) ? '+' : ''}${displayRef} ${itemId}`;

export const isNoChange = ({ itemId }: Partial<Answer>) => itemId === -1;

/** A sent answer, or undefined if the programme is not sent. Added items don't count. */
export const sentOf = (rows: readonly AuditRow[]) => rows.find((row) => row.upload === 1 && !isAdded(row));

/** The row of an item without an answer. */
function rowOf(item: ProgrammeItem, programme: Programme, { workId }: Partial<WorkInfo>): AuditRow {
  const { id: itemId, itemName, refName: displayRef, code: displaySubCat } = item;
  const answer = { workId, displayId: programme.id, itemId, itemName, displayRef, displaySubCat, displayComment: '' };
  return { key: keyOf(answer), name: itemName, asks: item, ...answer, upload: 0 };
}

/** The rows of an audit, added items first. If an item has several answers, the first one counts. */
export function rowsOf(
  items: readonly ProgrammeItem[],
  answers: readonly Answer[],
  programme: Programme,
  visit: Partial<WorkInfo>,
): AuditRow[] {
  const others = answers
    .filter((answer) => isAdded(answer) || isNoChange(answer))
    .map((answer) => {
      // An added item has the same inputs as the first item of its group.
      const asks = items.find(({ refName }) => refName === answer.displayRef);
      return { ...answer, key: keyOf(answer), name: answer.kpi4Name, asks };
    });
  // An item is listed once for each store that has it.
  const own = removeDuplicate(items, 'id').map((item) => {
    const answer = answers.find((one) => one.itemId === item.id && !isAdded(one));
    return { ...rowOf(item, programme, visit), ...answer };
  });
  return [...others, ...own];
}

const isNumber = (text: string) => text.trim() !== '' && String(Number(text)) === text;

/** Converts a text to a number if that changes nothing: a serial keeps its zeros. */
export const entryOf = (text: string) => (isNumber(text) ? Number(text) : text);

/** The groups of the items, as the server orders them: material after products, faults last. */
export const groupsOf = (rows: readonly AuditRow[]) =>
  removeDuplicate(
    rows.filter((row) => !isAdded(row) && !isNoChange(row)),
    'displayRef',
  )
    .map(({ displayRef }) => displayRef ?? '')
    .sort()
    .reverse();
