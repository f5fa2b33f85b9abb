import type { WorkInfo } from '@/core/state/types';
import { _competitorId } from '@/editions/config';
import type { Column } from '../database/rows';
import { displayCompetitor } from '../tables';
import { entered } from '../visitRows/entered';
import { saveValue } from '../visitRows/saveValue';
import { emptyAt, type Level } from './levels';
import { type OtherBrand, rowsOf } from './rows';

// The counts of the other brands in a visit, by brand or by brand and category. A row is inserted with its first count.

export const getStatusCompetitorResult = rowsOf('brand');

/**
 * Leaves out the own brand, which these reports do not show, and empty rows of another report, which lack the brand's
 * name.
 */
const isBegun = `AND divisionId IS NOT ? AND (${entered('division')} OR ${entered('quantity')})`;
/** The rows to check and send, including those without a count and those that were sent before. */
export const getUploadDisplayCompetitorResult = (visit: Partial<WorkInfo>, level: Level) =>
  rowsOf(level, isBegun)(visit, _competitorId);

/** Makes the function that saves a count. */
const saving = (level: Level, ...key: Column<typeof displayCompetitor>[]) => {
  const empty = emptyAt(level);
  const nothing = Object.fromEntries(empty.map((name) => [name, null]));
  return (row: Partial<OtherBrand>) =>
    saveValue(
      displayCompetitor,
      { ...row, ...nothing, displayCompetitorId: null, upload: 0 },
      { key: [...key, ...empty], set: ['quantity'] },
    );
};

export const insertCompetitorResult = saving('brand', 'workId', 'divisionId');
export const insertCompetitorByCateResult = saving('category', 'workId', 'divisionId', 'categoryId');
