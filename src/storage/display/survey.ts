import type { WorkInfo } from '@/core/state/types';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { ofScreen } from '../send/rowSends';
import { type auditDisplayItems, displayAudit, type Row } from '../tables';
import { asEntered, asText, type EntriesOf, enteredColumns } from '../visitRows/enteredColumns';
import { type Ids, idsOf } from '../visitRows/ids';
import { noteRows } from '../visitRows/saveValue';
import { seedVisit } from '../visitRows/seedVisit';

// The questions that display programmes ask about a store. Their answers share a table with the programmes' audits.

type Visit = Partial<WorkInfo>;
type Answer = Row<typeof displayAudit>;
type Question = Row<typeof auditDisplayItems>;

const listed = (programmes: Ids) => JSON.stringify(idsOf(programmes));

/** The answers in the order in which they were made: the first says whether the survey is sent. */
export const getDisplaySurveyResult = ({ workId }: Visit, programmes: Ids) =>
  query<Answer>(
    'SELECT * FROM displayAudit WHERE workId = ? AND displayId IN (SELECT value FROM json_each(?)) ORDER BY id',
    valuesOf([workId, listed(programmes)]),
  );

export type SurveyAnswer = Pick<Answer, 'id' | 'displayId' | 'workId' | 'itemId' | 'itemName'> &
  Pick<Answer, 'quanity' | 'posmValue' | 'upload'> &
  Pick<Question, 'displayItemId' | 'productName' | 'groupId' | 'groupName' | 'kpi1' | 'target'>;

export const answered = (condition = '') => {
  return ({ workId, shopId }: Visit, programmes: Ids) =>
    query<SurveyAnswer>(
      `SELECT answer.id, answer.displayId, workId, itemId, answer.itemName, quanity, posmValue, upload,
         displayItemId, productName, groupId, groupName, item.kpi1, item.target
       FROM displayAudit AS answer LEFT JOIN auditDisplayItem AS item
         ON item.refId = itemId AND item.displayId = answer.displayId AND shopId = ?2
       WHERE workId = ?1 AND answer.displayId IN (SELECT value FROM json_each(?3)) ${condition}
       GROUP BY answer.id ORDER BY answer.displayId, refName, groupId DESC, answer.id`,
      valuesOf([workId, shopId, listed(programmes)]),
    );
};
const answers = answered();

/** All questions with their answers. A new question gets its row here. */
export async function getDataDisplaySurvey(visit: Visit, programmes: Ids) {
  await seedVisit(displayAudit, {
    visit: { workId: visit.workId },
    item: ['displayId', 'itemId'],
    columns: { displayId: 'displayId', itemId: 'refId', itemName: 'refName', upload: '0' },
    from: 'auditDisplayItem WHERE shopId = ?1 AND displayId IN (SELECT value FROM json_each(?2))',
    values: valuesOf([visit.shopId, listed(programmes)]),
  });
  return answers(visit, programmes);
}

/** The groups of the questions that are shown. */
export const getTabDisplaySurvey = ({ shopId }: Visit, programmes: Ids) =>
  query<Pick<Question, 'groupId' | 'groupName'>>(
    `SELECT groupId, groupName FROM auditDisplayItem
     WHERE shopId = ? AND displayId IN (SELECT value FROM json_each(?)) AND kpi1 IS NOT -1
     GROUP BY groupId ORDER BY groupId`,
    valuesOf([shopId, listed(programmes)]),
  );

const entries = enteredColumns(displayAudit, { quanity: asEntered, posmValue: asText });

export const updateDisplaySurvey = ({ id, ...answer }: Pick<Answer, 'id'> & EntriesOf<typeof entries>) =>
  entries.change({ id }, answer);

/** Sends the answers. An accepted send marks all answers of their programmes. */
export const uploadDisplaySurvey = ofScreen(displayAudit, ({ workId }, rows: Pick<Answer, 'displayId'>[]) => ({
  workId,
  displayId: rows.map(({ displayId }) => displayId),
}));

/** Opens a sent survey again, because the manager wants it. */
export const reopenDisplaySurvey = ({ workId }: Visit, programmes: Ids) =>
  noteRows(displayAudit, { workId, displayId: idsOf(programmes) }, { upload: 0 });
