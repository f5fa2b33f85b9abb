import type { Column } from '../database/rows';
import { displayCompetitor } from '../tables';
import { saveValue } from '../visitRows/saveValue';
import { getCompetitorReportResult, type OtherBrand, rowsOf } from './rows';

// What a visit counted of the other brands, by brand or by brand and category. A row comes with its count.

const ofBrand = rowsOf('AND divisionId = ?');
const ofCategory = rowsOf('AND divisionId = ? AND categoryId = ?');

export const getCompetitorItemRes = (workId: number, divisionId: number) => ofBrand({ workId }, divisionId);
export const getCompetitorByCate = (workId: number, divisionId: number, categoryId: number) =>
  ofCategory({ workId }, divisionId, categoryId);

export const getStatusCompetitorResult = getCompetitorReportResult;
/** A report goes whole, also when a part of it went before. */
export const getUploadDisplayCompetitorResult = getCompetitorReportResult;

/** Keeps a count, as it is typed. */
const saving = (...key: Column<typeof displayCompetitor>[]) => {
  return (row: Partial<OtherBrand>) =>
    saveValue(displayCompetitor, { ...row, displayCompetitorId: null, upload: 0 }, { key, set: ['quantity'] });
};

export const insertCompetitorResult = saving('workId', 'divisionId');
export const insertCompetitorByCateResult = saving('workId', 'divisionId', 'categoryId');
