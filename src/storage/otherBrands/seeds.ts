import { listIn } from '@/core/format/read';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { WorkInfo } from '@/core/state/types';
import { _competitorId, URL_DOWNLOAD_HISTORY_DISPLAYCOMPETITOR } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { displayCompetitor } from '../tables';
import { seedVisit, type VisitSeed } from '../visitRows/seedVisit';
import { emptyAt, type Level, rowsAt } from './levels';

// What a visit has to count of the other brands: pairs of brand and category, sub-categories, or models.

type Visit = Partial<WorkInfo>;

type Seed = Omit<VisitSeed<typeof displayCompetitor>, 'visit' | 'values'>;

/**
 * Makes the function that adds missing rows. In its SQL, ?1 is the day of the visit, ?2 the own brand and ?3 the value
 * `given`.
 */
const seeding = (level: Level, { item, known = item, columns, from }: Seed) => {
  const empty = emptyAt(level);
  return ({ workId, workDate }: Visit, given: SqlValue = null) =>
    seedVisit(displayCompetitor, {
      item,
      // Rows of a finer level don't count as known.
      known: [...known, ...empty],
      visit: { workId },
      columns: { workDate: '?1', ...Object.fromEntries(empty.map((name) => [name, 'NULL'])), ...columns },
      from,
      values: valuesOf([workDate, _competitorId, given]),
    });
};

/** Adds the tracked pairs that the visit lacks. */
export const setDataDisplayCompetitor = seeding('category', {
  item: ['divisionId', 'categoryId'],
  columns: { divisionId: 'competitorId', categoryId: 'categoryId', categoryName: 'categoryName' },
  from: 'trackingCompetitor',
});

const ofCatalogue = {
  upload: '0',
  divisionId: 'type',
  division: 'division',
  categoryId: 'categoryId',
  categoryName: 'categoryName',
  subCatId: 'subCatId',
  subCategory: 'subCategory',
};
const catalogue = "products WHERE type IS NOT ?2 AND productCode NOT IN ('', 'OOS', 'NOSELL')";

/** Adds the sub-categories that the visit lacks, each with all its brands. */
export const seedSubCategories = seeding('subCategory', {
  item: ['divisionId', 'categoryId', 'subCatId'],
  known: ['categoryId', 'subCatId'],
  // Products without a sub-category are counted together.
  columns: { ...ofCatalogue, subCatId: 'IFNULL(subCatId, 0)' },
  from: `${catalogue} AND productName IS NOT NULL`,
});

/** Adds the reported models of the catalogue, except names that the visit already has under any brand. */
const seedModels = seeding('model', {
  item: ['divisionId', 'modelName'],
  known: ['modelName'],
  columns: { ...ofCatalogue, modelName: 'productCode', isAddProduct: '0' },
  from: `${catalogue} AND report = 1`,
});

/** Adds the models that the store last had. */
const seedHistory = seeding('model', {
  item: ['divisionId', 'categoryId', 'subCatId', 'modelName'],
  columns: {
    upload: '0',
    divisionId: "value ->> 'competitorId'",
    division: "value ->> 'competitorName'",
    categoryId: "value ->> 'categoryId'",
    categoryName: "value ->> 'category'",
    subCatId: "value ->> 'subCateId'",
    subCategory: "value ->> 'subCategory'",
    modelName: "value ->> 'hModelName'",
    quantity: "value ->> 'hDisplay'",
    priceValue: "value ->> 'hPrice'",
    netValue: "value ->> 'hNetValue'",
    fsmValue: "value ->> 'hFsmValue'",
    isAddProduct: "value ->> 'productId'",
  },
  from: 'json_each(?3)',
});

const history: Endpoint<ApiReply | null> = {
  address: URL_DOWNLOAD_HISTORY_DISPLAYCOMPETITOR,
  // The list waits for the history, but can do without it.
  patience: 10_000,
  failure: null,
};

/**
 * Adds the models that a visit lacks: the reported ones of the catalogue and, in a new visit, those that the store last
 * had.
 */
export async function insertListProduct(visit: Visit) {
  const models = await query(`SELECT 1 FROM ${rowsAt('model')} WHERE workId = ? LIMIT 1`, valuesOf([visit.workId]));
  if (!models.length) {
    const reply = await request(history, { headers: { shopId: visit.shopId } });
    if (statusOf(reply) === 200) await seedHistory(visit, JSON.stringify(listIn(reply?.data) ?? []));
  }
  await seedModels(visit);
}
