import type { WorkInfo } from '@/core/state/types';
import { _competitorId } from '@/editions/config';
import type { Column } from '../database/rows';
import { displayCompetitor } from '../tables';
import { entered } from '../visitRows/entered';
import { saveValue } from '../visitRows/saveValue';
import { emptyAt, type Level } from './levels';
import { type OtherBrand, rowsOf } from './rows';

// What a visit counted of the other brands, by brand or by brand and category. A row comes with its count.

export const getStatusCompetitorResult = rowsOf('brand');

/** Not the own brand, which these reports do not show, nor the pairs that another report has offered without a name. */
const isBegun = `AND divisionId IS NOT ? AND (${entered('division')} OR ${entered('quantity')})`;
/** What is begun goes whole, also when it went before. */
export const getUploadDisplayCompetitorResult = (visit: Partial<WorkInfo>, level: Level) =>
  rowsOf(level, isBegun)(visit, _competitorId);

/** Keeps a count, as it is typed. */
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
