import type { WorkInfo } from '@/core/state/types';
import type { SqlValue } from '@/platform/sqlite';
import { query } from '../database';
import { type Column, valuesOf } from '../database/rows';
import { displayCompetitor, type Row } from '../tables';
import { saveValue } from '../visitRows/saveValue';

// What a visit counted of the other brands, by brand or by brand and category.

export type OtherBrand = Row<typeof displayCompetitor>;

const rowsOf = (condition: string, ...values: (SqlValue | undefined)[]) =>
  query<OtherBrand>(
    `SELECT * FROM displayCompetitor WHERE workId = ? ${condition} ORDER BY displayCompetitorId`,
    valuesOf(values),
  );

export const getCompetitorItemRes = (workId: number, divisionId: number) =>
  rowsOf('AND divisionId = ?', workId, divisionId);
export const getCompetitorByCate = (workId: number, divisionId: number, categoryId: number) =>
  rowsOf('AND divisionId = ? AND categoryId = ?', workId, divisionId, categoryId);

/** The first row says whether the report is sent. */
export const getStatusCompetitorResult = ({ workId }: Partial<WorkInfo>) => rowsOf('', workId);
/** A report goes whole, also when a part of it went before. */
export const getUploadDisplayCompetitorResult = getStatusCompetitorResult;

/** Keeps a count, as it is typed. */
const saving = (...key: Column<typeof displayCompetitor>[]) => {
  return (row: Partial<OtherBrand>) =>
    saveValue(displayCompetitor, { ...row, displayCompetitorId: null, upload: 0 }, { key, set: ['quantity'] });
};

export const insertCompetitorResult = saving('workId', 'divisionId');
export const insertCompetitorByCateResult = saving('workId', 'divisionId', 'categoryId');
