import { ToastError } from '@/core/overlay/toasts';
import type { WorkInfo } from '@/core/state/types';
import { _competitorId } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { QueryStringSql, query, seedMissing } from '../database';
import { valuesOf } from '../database/rows';
import { displayCompetitor, type Row, type trackingCompetitor } from '../tables';
import { entered } from '../visitRows/entered';
import { type EntriesOf, emptyAsZero, enteredColumns } from '../visitRows/enteredColumns';
import { kept } from '../visitRows/saveValue';
import { type Level, rowsAt } from './levels';
import { insertListProduct, seedSubCategories, setDataDisplayCompetitor } from './seeds';

// The displays of the other brands in a visit. A report reads, writes and empties the rows of its own level.

export type OtherBrand = Row<typeof displayCompetitor>;
type Visit = Partial<WorkInfo>;
type Pair = Row<typeof trackingCompetitor>;

/** The visit's rows of a level. */
export const rowsOf = (level: Level, condition = '', order = '') => {
  return ({ workId }: Visit, ...more: SqlValue[]) =>
    query<OtherBrand>(
      `SELECT * FROM ${rowsAt(level)} WHERE workId = ? ${condition} ORDER BY ${order} displayCompetitorId`,
      valuesOf([workId, ...more]),
    );
};

const values = ['quantity', 'priceValue', 'fsmValue', 'netValue', 'isAddProduct'];
/** The models to check and send, including those without a number. */
export const getCompetitorResult = rowsOf('model', `AND (${values.map(entered).join(' OR ')})`);

/** Older reports write -1 for a quantity that is not entered. */
const counted = (level: Level) => rowsOf(level, `AND ${entered('quantity')} AND quantity <> -1`);
export const getDisplayCompetitorUpload = (workId: number) => counted('category')({ workId });

/**
 * The counts for a report that does not count other brands itself: those by category or, if there are none, those of
 * the first other level that has some.
 */
export async function getCountedCompetitors(workId: number): Promise<OtherBrand[]> {
  for (const level of ['category', 'brand', 'subCategory', 'model'] as const) {
    const found = await counted(level)({ workId });
    if (found.length) return found;
  }
  return [];
}

// The lists of the screens. Each first adds the rows that the visit lacks.

const inGroups = 'divisionId, categoryId, subCatId,';

const models = rowsOf('model', '', inGroups);
export async function getListCompetitorProduct(visit: Visit) {
  await insertListProduct(visit);
  return models(visit);
}

const ofOthers = rowsOf('subCategory', 'AND divisionId IS NOT ?', inGroups);
export async function getListByCompetitorMD(visit: Visit) {
  await seedSubCategories(visit);
  return ofOthers(visit, _competitorId);
}

// These lists follow the tracked pairs of brand and category.

const pairs = `(SELECT competitorId, competitorName, categoryId, categoryName, MIN(orderBy) AS orderBy
  FROM trackingCompetitor GROUP BY competitorId, categoryId) AS pair`;
const ofPair = 'pair.competitorId = divisionId AND pair.categoryId = mine.categoryId';

export type TrackedBrand = OtherBrand & Pick<Pair, 'competitorName'>;

export const getDataDisplayCompetitorResult = ({ workId }: Visit, onlyEntered = false) =>
  query<TrackedBrand>(
    `SELECT mine.*, competitorName FROM ${rowsAt('category')} AS mine LEFT JOIN ${pairs} ON ${ofPair}
     WHERE workId = ? ${onlyEntered ? `AND ${entered('quantity')}` : ''} ORDER BY pair.orderBy, displayCompetitorId`,
    valuesOf([workId]),
  );

export async function dataDisplayCompetitorByTracking(visit: Visit, onlyEntered = false) {
  await setDataDisplayCompetitor(visit);
  return getDataDisplayCompetitorResult(visit, onlyEntered);
}

/** A tracked pair with its count in the visit. */
type CountedPair = Pick<OtherBrand, 'divisionId' | 'division' | 'categoryId' | 'categoryName'> &
  Pick<OtherBrand, 'workId' | 'workDate' | 'quantity' | 'upload'>;

export const getListByCompetitor = ({ workId }: Visit) =>
  query<CountedPair>(
    `SELECT competitorId AS divisionId, competitorName AS division, pair.categoryId, pair.categoryName,
       workId, workDate, quantity, upload, MIN(displayCompetitorId) AS displayCompetitorId
     FROM ${pairs} LEFT JOIN ${rowsAt('category')} AS mine ON ${ofPair} AND workId = ?1
     WHERE competitorId IS NOT ?2 GROUP BY competitorId, pair.categoryId ORDER BY competitorId, pair.orderBy`,
    valuesOf([workId, _competitorId]),
  );

const entries = enteredColumns(displayCompetitor, {
  quantity: emptyAsZero,
  priceValue: emptyAsZero,
  fsmValue: emptyAsZero,
  netValue: emptyAsZero,
});
type Entered = EntriesOf<typeof entries>;
type Which = Pick<OtherBrand, 'displayCompetitorId'>;

/** Saves the numbers that the row has. The others stay as they are. */
export const updateItemCompetitor = ({ displayCompetitorId, ...row }: Which & Entered, { workId }: Visit) =>
  entries.change({ workId, displayCompetitorId }, row);

export const updateDisplayCompetitor = ({ displayCompetitorId, quantity }: Which & Entered, visit: Visit) =>
  updateItemCompetitor({ displayCompetitorId, quantity }, visit);

/** Clears the entries of a level in the visit. */
export async function clearAllDataCompetitor({ workId }: Visit, level: Level = 'category') {
  const rows = await rowsOf(level)({ workId });
  return entries.clear({ workId, displayCompetitorId: rows.map(({ displayCompetitorId }) => displayCompetitorId) });
}

/** Saves a model that the user adds, once for each brand and category. Returns whether it was added. */
export async function addItemDisplayCompetitor([model]: Partial<OtherBrand>[]): Promise<boolean> {
  const added = seedMissing(
    displayCompetitor,
    [{ ...model, displayCompetitorId: undefined }],
    ['workId', 'modelName', 'divisionId', 'categoryId'],
  );
  if (!(await kept(added))) return false;
  const isNew = (await added).res === 1;
  if (!isNew) ToastError('Sản phẩm này đã tồn tại!');
  return isNew;
}

export const deleteItemDisplayCompetitor = ({ workId }: Visit, { displayCompetitorId }: Which) =>
  kept(
    QueryStringSql(
      'DELETE FROM displayCompetitor WHERE workId = ? AND displayCompetitorId = ?',
      valuesOf([workId, displayCompetitorId]),
    ),
  );
