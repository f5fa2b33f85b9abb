import type { WorkInfo } from '@/core/state/types';
import type { SqlValue } from '@/platform/sqlite';
import { QueryStringSql, query, replaceTable } from '../../database';
import { inserting } from '../../database/definitionWrites';
import { write } from '../../database/rows';
import { type auditDisplayItems, displayAudit, type Row } from '../../tables';
import { entered } from '../../visitRows/entered';
import { kept, noteRows, type SaveRule, saveValue } from '../../visitRows/saveValue';

// The answers to the display programmes of a visit: a row for each item and for each thing that the user added on the
// spot. A row with the item -1 means "no change since last time".

export type Answer = Row<typeof displayAudit>;
type Visit = Partial<WorkInfo>;
type Id = number | null;

const key = ['workId', 'displayId', 'itemId'] as const;
// An added item may have the id of one of the programme's own items, and may be added to several groups.
const rowKey = [...key, 'displayRef', 'target'] as const;

/** The columns of each kind of entry. */
const entries: Record<number, SaveRule<typeof displayAudit>['set']> = {
  1: ['kpi1'],
  2: ['kpi2'],
  3: ['kpi3', 'kpi2'],
  7: ['kpi7'],
};

/** Saves an entry of an item. If `entries` does not have the `kind`, inserts a new row instead. */
export function insertDisplayResult(answer: Partial<Answer>, kind?: number): Promise<boolean> {
  const row = { ...answer, id: null };
  const set = entries[kind ?? 0];
  if (set) return saveValue(displayAudit, row, { key: rowKey, set });
  return kept(write(displayAudit, () => inserting(displayAudit, [row])));
}

export const insertDisplayLumoResult = (answer: Partial<Answer>) =>
  saveValue(displayAudit, { ...answer, id: null }, { key, set: ['quanity'] });

/**
 * Saves the note of a sub-category. If none of its items is answered yet, the note gets a row of its own, which does
 * not count as an answer.
 */
export const updateDisplayLumoResult = (
  note: Pick<Answer, 'workId' | 'displayId' | 'displayRef' | 'displaySubCat' | 'displayComment'>,
) =>
  saveValue(
    displayAudit,
    { ...note, quanity: -1, kpi3: -1, upload: 0 },
    { key: ['workId', 'displayId', 'displayRef', 'displaySubCat'], set: ['displayComment'] },
  );

export const answers = (condition = '', order: 'id' | 'id DESC' = 'id', ...more: SqlValue[]) => {
  const sql = `SELECT * FROM displayAudit WHERE workId = ? AND displayId = ? ${condition} ORDER BY ${order}`;
  return (workId: Id, displayId: Id) => query<Answer>(sql, [workId, displayId, ...more]);
};

export const existAuditDisplayResult = (workId: Id, displayId: Id, itemId: Id, displayRef?: string | null) =>
  answers('AND itemId = ? AND displayRef = ?', 'id', itemId, displayRef ?? null)(workId, displayId);

export const getAuditDisplayResult = answers('', 'id DESC');

type Note = Pick<Answer, 'displayRef' | 'displaySubCat' | 'displayComment'>;

/** The notes of the sub-categories, even of those without an answer. Each is in the first row of its sub-category. */
export const getSubCategoryNotes = (workId: Id, displayId: Id) =>
  query<Note>(
    `SELECT displayRef, displaySubCat, displayComment FROM displayAudit WHERE id IN (
       SELECT MIN(id) FROM displayAudit
       WHERE workId = ? AND displayId = ? AND displaySubCat IS NOT NULL GROUP BY displayRef, displaySubCat
     ) ORDER BY id`,
    [workId, displayId],
  );

/**
 * The answers that the user has not taken back, each with the note of its sub-category, which may be in an older row.
 */
export async function getDisplayProgramResult(workId: Id, displayId: Id): Promise<Answer[]> {
  const notes = await getSubCategoryNotes(workId, displayId);
  const rows = await answers('AND quanity <> -1')(workId, displayId);
  const isOf = (row: Note) => (note: Note) =>
    note.displayRef === row.displayRef && note.displaySubCat === row.displaySubCat;
  return rows.map((row) => ({ ...row, ...notes.find(isOf(row)) }));
}

export const deleting = (condition = '') => {
  const sql = `DELETE FROM displayAudit WHERE workId = ? AND displayId = ? ${condition}`;
  return (workId: Id, displayId: Id) => kept(QueryStringSql(sql, [workId, displayId]));
};
export const deleteNoChangeRes = deleting('AND itemId = -1');

/** Replaces all answers by the mark that nothing has changed since last time. */
export const replaceByNoChange = (workId: Id, displayId: Id) =>
  kept(
    replaceTable(displayAudit, [{ workId, displayId, itemId: -1, displayRef: 'NOCHANGE', upload: 0 }], {
      workId,
      displayId,
    }),
  );

/** Deletes an added item. */
export const removeAdded = ({ id }: Partial<Answer>) => kept(replaceTable(displayAudit, [], { id }));

/** Returns which of the programmes are sent. */
export const getAllAuditResult = (workId: Id, displayIds: number[]) =>
  query<Pick<Answer, 'displayId'>>(
    `SELECT DISTINCT displayId FROM displayAudit
     WHERE workId = ? AND upload = 1 AND displayId IN (SELECT value FROM json_each(?)) ORDER BY displayId`,
    [workId, JSON.stringify(displayIds)],
  );

/** SQL condition: none of these programmes has an unsent row. */
export const nothingWaits = (workId: Id, displayIds: number[]) => ({
  sql: `NOT EXISTS (SELECT 1 FROM displayAudit
    WHERE workId = ? AND upload IS NOT 1 AND displayId IN (SELECT value FROM json_each(?)))`,
  params: [workId, JSON.stringify(displayIds)],
});

/** SQL condition: each of these programmes has a sent row. */
export const eachIsSent = (workId: Id, displayIds: number[]) => ({
  sql: `NOT EXISTS (SELECT 1 FROM json_each(?) AS programme WHERE NOT EXISTS (
    SELECT 1 FROM displayAudit WHERE workId = ? AND displayId = programme.value AND upload = 1))`,
  params: [JSON.stringify(displayIds), workId],
});

export const ofProgramme = ({ workId }: Visit, displayId: Id, values: Partial<Answer>) =>
  noteRows(displayAudit, { workId, displayId }, values);

/** Marks a programme as unsent, because the manager wants it again. */
export const reopenAudit = (visit: Visit, displayId: Id) => ofProgramme(visit, displayId, { upload: 0 });

/** Saves the note, and the answers to the programme's own questions: "YES" or "NO" for each, separated by commas. */
export const updateHavePack = (visit: Visit, displayId: Id, answer: string, comment: string) =>
  ofProgramme(visit, displayId, { havePack: answer as unknown as number, comment });
export const updateNoteCommon = (visit: Visit, displayId: Id, comment: string) =>
  ofProgramme(visit, displayId, { comment });

// An item that is answered with yes needs a serial, a text or a count above 0. (In SQL a text is above any number.)
const isComplete = `${entered('answer.kpi2')} AND answer.kpi2 > 0 AND answer.kpi2 <> '0'`;
const incomplete = `answer.displayId = ? AND answer.workId = ? AND NOT (${isComplete})`;

/** The items of a programme that are answered with yes but lack their serial, text or count. */
export const checkItemsAuditDisplay = (displayId: Id, workId: Id) =>
  query<Pick<Row<typeof auditDisplayItems>, 'id' | 'refName' | 'itemName'>>(
    `SELECT item.id, item.refName, item.itemName FROM displayAudit AS answer
     JOIN auditDisplayItem AS item ON item.id = answer.itemId AND item.displayId = answer.displayId
     WHERE ${incomplete} AND answer.kpi3 = 1 AND answer.target IS NOT -1
     GROUP BY answer.id ORDER BY item.refName DESC, item.id`,
    [displayId, workId],
  );

/** The added items that lack their serial, text or count. */
export const checkResAuditDisplay = (displayId: Id, workId: Id) =>
  query<Pick<Answer, 'itemId' | 'displayRef' | 'kpi4Name'>>(
    `SELECT itemId, displayRef, kpi4Name FROM displayAudit AS answer WHERE ${incomplete} AND target = -1 ORDER BY id`,
    [displayId, workId],
  );
