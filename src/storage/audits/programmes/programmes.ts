import type { SqlValue } from '@/platform/sqlite';
import { query } from '../../database';
import { auditDisplayItems, type Row } from '../../tables';

// The display programmes of the stores, with their items.

export type ProgrammeItem = Row<typeof auditDisplayItems>;

export interface Programme extends Pick<ProgrammeItem, 'fieldSetting' | 'visit' | 'isPhotos'> {
  id: number;
  name: string | null;
}

export const programmes = (condition: string, values?: SqlValue[]) =>
  query<Programme>(
    `SELECT displayId AS id, displayNameVN AS name, fieldSetting, visit, isPhotos FROM auditDisplayItem ${condition}
     GROUP BY displayId`,
    values,
  );

/** The programmes of a store that are audited. Items without a name belong to surveys. */
export const getAuditedProgrammes = (shopId: number) => programmes("WHERE shopId = ? AND itemName <> ''", [shopId]);

export const subCategory = "JOIN masterList AS list ON list.Id = item.refId AND ListCode = 'Audit'";

/** The items of a programme at one store, or at all stores. An empty `search` or `refName` matches every item. */
export const getItemsAuditDisplay = (displayId: number, search: string, refName: string, shopId?: number) =>
  query<ProgrammeItem>(
    `SELECT * FROM auditDisplayItem WHERE displayId = ?1 AND (?2 = '' OR INSTR(LOWER(itemName), LOWER(?2)))
       AND ?3 IN ('', refName) AND IFNULL(?4, shopId) IS shopId`,
    [displayId, search, refName, shopId ?? null],
  );
export const getItemsAuditDisplayRavenel = (displayId: number, search: string, refName: string) =>
  getItemsAuditDisplay(displayId, search, refName);

const ownColumns = Object.keys(auditDisplayItems.columns)
  .filter((name) => name !== 'code')
  .map((name) => `item.${name}`);

/**
 * The items of a programme that have a sub-category, with its code. An empty `refName` or `code` matches every item.
 */
export const getItemsProgramDisplay = (displayId: number, refName = '', code = '') =>
  query<ProgrammeItem>(
    `SELECT ${ownColumns}, list.Code AS code FROM auditDisplayItem AS item ${subCategory}
     WHERE displayId = ? AND ? IN ('', item.refName) AND ? IN ('', list.Code) ORDER BY item.refId, item.id`,
    [displayId, refName, code],
  );

export const existAuditData = (displayId: number, itemName: string, refName: string) =>
  query<ProgrammeItem>('SELECT * FROM auditDisplayItem WHERE displayId = ? AND itemName = ? AND refName = ?', [
    displayId,
    itemName,
    refName,
  ]);
