import { ToastError } from '@/core/overlay/toasts';
import type { WorkInfo } from '@/core/state/types';
import { _competitorId } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { QueryStringSql, query, seedMissing } from '../database';
import { valuesOf } from '../database/rows';
import { displayCompetitor, type Row, type trackingCompetitor } from '../tables';
import { entered } from '../visitRows/entered';
import { type EntriesOf, emptyAsZero, enteredColumns } from '../visitRows/enteredColumns';
import { kept, noteRows } from '../visitRows/saveValue';
import { insertListProduct, seedSubCategories, setDataDisplayCompetitor } from './seeds';

// The displays of the other brands in a visit, as far down as its report goes: by category, sub-category or model.

export type OtherBrand = Row<typeof displayCompetitor>;
type Visit = Partial<WorkInfo>;
type Pair = Row<typeof trackingCompetitor>;

export const rowsOf = (condition = '', order = '') => {
  return ({ workId }: Visit, ...more: SqlValue[]) =>
    query<OtherBrand>(
      `SELECT * FROM displayCompetitor WHERE workId = ? ${condition} ORDER BY ${order} displayCompetitorId`,
      valuesOf([workId, ...more]),
    );
};

/** The first row says whether the report is sent. */
export const getCompetitorReportResult = rowsOf();

const values = ['quantity', 'priceValue', 'fsmValue', 'netValue', 'isAddProduct'];
/** What goes with the report; models count without a value, too. */
export const getCompetitorResult = rowsOf(`AND (${values.map(entered).join(' OR ')})`);

/** Older reports write -1 for a quantity that is not entered. */
const counted = rowsOf(`AND ${entered('quantity')} AND quantity <> -1`);
export const getDisplayCompetitorUpload = (workId: number) => counted({ workId });

// Lists of the screens; each gives the visit what it lacks.

const inGroups = 'divisionId, categoryId, subCatId,';

const models = rowsOf('', inGroups);
export async function getListCompetitorProduct(visit: Visit) {
  await insertListProduct(visit);
  return models(visit);
}
export const getListCompetitorProductV2 = getListCompetitorProduct;

const ofOthers = rowsOf('AND divisionId IS NOT ?', inGroups);
export async function getListByCompetitorMD(visit: Visit) {
  await seedSubCategories(visit);
  return ofOthers(visit, _competitorId);
}
export const getListTrackingCompetitor_MD = getListByCompetitorMD;

// By the tracked pairs of brand and category, in their order.

const pairs = `(SELECT competitorId, competitorName, categoryId, categoryName, MIN(orderBy) AS orderBy
  FROM trackingCompetitor GROUP BY competitorId, categoryId) AS pair`;
const ofPair = 'pair.competitorId = divisionId AND pair.categoryId = mine.categoryId';

export type TrackedBrand = OtherBrand & Pick<Pair, 'competitorName'>;

export const getDataDisplayCompetitorResult = ({ workId }: Visit, onlyEntered = false) =>
  query<TrackedBrand>(
    `SELECT mine.*, competitorName FROM displayCompetitor AS mine LEFT JOIN ${pairs} ON ${ofPair}
     WHERE workId = ? ${onlyEntered ? `AND ${entered('quantity')}` : ''} ORDER BY pair.orderBy, displayCompetitorId`,
    valuesOf([workId]),
  );

export async function dataDisplayCompetitorByTracking(visit: Visit, onlyEntered = false) {
  await setDataDisplayCompetitor(visit);
  return getDataDisplayCompetitorResult(visit, onlyEntered);
}

/** A pair with what the visit counted; `upload` is that of the whole report. */
export type CountedPair = Pick<OtherBrand, 'divisionId' | 'division' | 'categoryId' | 'categoryName'> &
  Pick<OtherBrand, 'workId' | 'workDate' | 'quantity' | 'upload'>;

export const getListByCompetitor = ({ workId }: Visit) =>
  query<CountedPair>(
    `SELECT competitorId AS divisionId, competitorName AS division, pair.categoryId, pair.categoryName,
       workId, workDate, quantity, MIN(displayCompetitorId) AS displayCompetitorId,
       (SELECT upload FROM displayCompetitor WHERE workId = ?1 ORDER BY displayCompetitorId LIMIT 1) AS upload
     FROM ${pairs} LEFT JOIN displayCompetitor AS mine ON ${ofPair} AND workId = ?1
     WHERE competitorId IS NOT ?2 GROUP BY competitorId, pair.categoryId ORDER BY competitorId, pair.orderBy`,
    valuesOf([workId, _competitorId]),
  );

// What is entered.

const entries = enteredColumns(displayCompetitor, {
  quantity: emptyAsZero,
  priceValue: emptyAsZero,
  fsmValue: emptyAsZero,
  netValue: emptyAsZero,
});
type Entered = EntriesOf<typeof entries>;
type Which = Pick<OtherBrand, 'displayCompetitorId'>;

/** Keeps the count of a brand and category. */
export const insertDisplayCompetitor = (
  row: { competitorId: number | null } & Pick<OtherBrand, 'workId' | 'categoryId'> & Pick<Entered, 'quantity'>,
) =>
  entries.change(
    { workId: row.workId, divisionId: row.competitorId, categoryId: row.categoryId },
    { quantity: row.quantity },
  );

/** Keeps what a row has of the entries, as it is typed. */
export const updateItemCompetitor = ({ displayCompetitorId, ...row }: Which & Entered, { workId }: Visit) =>
  entries.change({ workId, displayCompetitorId }, row);

export const updateDisplayCompetitor = ({ displayCompetitorId, quantity }: Which & Entered, visit: Visit) =>
  updateItemCompetitor({ displayCompetitorId, quantity }, visit);

/** The same for a sent row, which stays as it was sent for the server. */
export const noteItemCompetitor = ({ displayCompetitorId, ...row }: Which & Entered, { workId }: Visit) =>
  noteRows(displayCompetitor, { workId, displayCompetitorId }, row as Partial<OtherBrand>);

export const clearAllDataCompetitor = ({ workId }: Visit) => entries.clear({ workId });

/** Keeps a model that the user adds, once for each brand and category; answers whether it is new. */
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

/** The manager wants a sent report again. */
export const reopenCompetitor = ({ workId }: Visit) => noteRows(displayCompetitor, { workId }, { upload: 0 });
