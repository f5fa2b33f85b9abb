import { query } from '../database';
import { valuesOf } from '../database/rows';
import { type posm, posmResult, type Row } from '../tables';
import { changeRows, noteRows, saveValue } from '../visitRows/saveValue';
import { seedVisit } from '../visitRows/seedVisit';
import { storeAndDay, type Visit } from './visit';

// The material installed in a store on a day: a row for each kind that has a count.

type Kind = Row<typeof posm>;
type Installed = Row<typeof posmResult>;

export const PosmGroup = () => query<Pick<Kind, 'groupName'>>('SELECT DISTINCT groupName FROM posm');

/** A kind with what is installed of it. */
export type KindOfDay = Omit<Kind, 'id'> & Installed & { totalRow: 0 };

/** Every kind has the note of the report, so that a row that is added later gets it, too. */
export const GetList = (visit: Visit) =>
  query<KindOfDay>(
    `SELECT itemCode, groupName, groupId, itemName, itemNameVN, note, ?1 AS shopId, ?2 AS reportDate, upload, posmValue,
       (SELECT MAX(posmNote) FROM posmResult WHERE shopId = ?1 AND reportDate = ?2) AS posmNote,
       posm.id AS itemId, 0 AS totalRow
     FROM posm LEFT JOIN posmResult AS entry ON itemId = posm.id AND shopId = ?1 AND reportDate = ?2 ORDER BY posm.rowid`,
    valuesOf(storeAndDay(visit)),
  );

export const SaveItem = (row: Partial<Installed>) =>
  saveValue(posmResult, row, { key: ['shopId', 'reportDate', 'itemId'], set: ['posmValue'] });

/** Saves the note of the report in all rows of the day. If there are none yet, inserts one without a count. */
export function UpdateNote(visit: Visit, posmNote: string | null) {
  void seedVisit(posmResult, {
    visit: storeAndDay(visit),
    item: ['itemId'],
    columns: { itemId: 'id' },
    from: '(SELECT id FROM posm ORDER BY rowid LIMIT 1)',
    once: true,
  });
  return changeRows(posmResult, storeAndDay(visit), { posmNote });
}

/** The report is sent if it has entries and all of them are sent. */
export async function isInstallationSent(visit: Visit): Promise<boolean> {
  const [found] = await query<{ isSent: number | null }>(
    'SELECT MIN(upload IS 1) AS isSent FROM posmResult WHERE shopId = ? AND reportDate = ?',
    valuesOf(storeAndDay(visit)),
  );
  return found?.isSent === 1;
}

/** Marks the report as unsent, because the manager wants it again. */
export const reopenInstallation = (visit: Visit) => noteRows(posmResult, storeAndDay(visit), { upload: 0 });

interface Total {
  groupName: string | null;
  totalInput: number;
}

/** The number of installed pieces, in all and by group. */
export async function taskDone(visit: Visit): Promise<Total[]> {
  const groups = await query<Total>(
    `SELECT groupName, SUM(IIF(posmValue > 0, posmValue, 0)) AS totalInput
     FROM posmResult LEFT JOIN posm ON id = itemId WHERE shopId = ? AND reportDate = ? GROUP BY groupName`,
    valuesOf(storeAndDay(visit)),
  );
  const total = groups.reduce((sum, { totalInput }) => sum + totalInput, 0);
  return [{ groupName: 'Tổng đã lắp', totalInput: total }, ...groups];
}
