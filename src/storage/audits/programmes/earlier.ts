// How earlier screens read and saved the audits of display programmes.
import type { WorkInfo } from '@/core/state/types';
import { query } from '../../database';
import { answers, deleting, ofProgramme } from './answers';
import { type ProgrammeItem, programmes, subCategory } from './programmes';

export const getProgramDisplay = (shopId: number) => programmes('WHERE shopId = ?', [shopId]);
export const getProgramDisplayLumora = () => programmes('');

interface Category {
  id: number | null;
  name: string | null;
}

export const getCategoryAudit = (displayId: number) =>
  query<Category>(
    'SELECT refId AS id, refName AS name FROM auditDisplayItem WHERE displayId = ? GROUP BY refName ORDER BY refId',
    [displayId],
  );

export const getSubCategoriesAudit = (category: string) =>
  query<Category>(
    `SELECT list.Id AS id, list.Code AS name FROM auditDisplayItem AS item ${subCategory}
     WHERE item.refName = ? GROUP BY list.Code ORDER BY list.Id`,
    [category],
  );

export const getGroupAudit = (displayId: number) =>
  query<ProgrammeItem>('SELECT * FROM auditDisplayItem WHERE displayId = ? ORDER BY refName DESC', [displayId]);

type Visit = Partial<WorkInfo>;
type Id = number | null;

export const getDisplayItemRes = (workId: Id, displayId: Id, itemId: Id) =>
  answers('AND itemId = ?', 'id', itemId)(workId, displayId);
export const getAuditDisplayYESResult = answers('AND kpi3 = 1', 'id DESC');
export const existAddAuDisRes = answers("AND displayRef IN ('PRODUCT', 'POSM') AND target = -1");
export const existAuditResItem = answers('AND kpi3 <> -1 AND itemId <> -1');
export const existNoChangeItem = answers('AND itemId = -1');
export const deleteAuditDisplayResult = deleting();

/** Marks the audit of a programme as sent. Not needed after `uploadAuditDisplay`, which does so itself. */
export const updateAuditDisplayResult = (visit: Visit, displayId: Id) => ofProgramme(visit, displayId, { upload: 1 });
