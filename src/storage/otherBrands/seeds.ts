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

// What a visit has to count of the other brands: pairs of brand and category, sub-categories, or models.

type Visit = Partial<WorkInfo>;

/** ?1 is the day of the visit, ?2 the own brand, and ?3 whatever else a seed is given. */
const seeding = (seed: Omit<VisitSeed<typeof displayCompetitor>, 'visit' | 'values'>) => {
  return ({ workId, workDate }: Visit, given: SqlValue = null) =>
    seedVisit(displayCompetitor, {
      ...seed,
      visit: { workId },
      columns: { workDate: '?1', ...seed.columns },
      values: valuesOf([workDate, _competitorId, given]),
    });
};

/** The tracked pairs, for a visit that has no row yet. */
export const setDataDisplayCompetitor = seeding({
  item: ['divisionId', 'categoryId'],
  columns: { divisionId: 'competitorId', categoryId: 'categoryId' },
  from: 'trackingCompetitor',
  once: true,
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

/** Every brand of the sub-categories that the visit does not know. */
export const seedSubCategories = seeding({
  item: ['divisionId', 'categoryId', 'subCatId'],
  known: ['categoryId', 'subCatId'],
  columns: ofCatalogue,
  from: `${catalogue} AND productName IS NOT NULL`,
});

/** The reported models of the catalogue that the visit does not know, whoever added them. */
const seedModels = seeding({
  item: ['divisionId', 'modelName'],
  known: ['modelName'],
  columns: { ...ofCatalogue, modelName: 'productCode', isAddProduct: '0' },
  from: `${catalogue} AND report = 1`,
});

/** A visit without rows starts from the models that the store last had. */
const seedHistory = seeding({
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
  once: true,
});

const history: Endpoint<ApiReply | null> = {
  address: URL_DOWNLOAD_HISTORY_DISPLAYCOMPETITOR,
  // The list waits for it, and is of use without it.
  patience: 10_000,
  failure: null,
};

/** Gives a visit its models: those that the store last had, and the reported ones of the catalogue. */
export async function insertListProduct(visit: Visit) {
  const rows = await query('SELECT 1 FROM displayCompetitor WHERE workId = ? LIMIT 1', valuesOf([visit.workId]));
  if (!rows.length) {
    const reply = await request(history, { headers: { shopId: visit.shopId } });
    if (statusOf(reply) === 200) await seedHistory(visit, JSON.stringify(listIn(reply?.data) ?? []));
  }
  await seedModels(visit);
}
