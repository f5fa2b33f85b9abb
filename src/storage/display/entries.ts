import type { WorkInfo } from '@/core/state/types';
import type { SqlValue } from '@/platform/sqlite';
import { QueryStringSql, query } from '../database';
import { valuesOf } from '../database/rows';
import { everyBrand } from '../queries/brands';
import { isProduct } from '../queries/productQuery';
import { display, type products, type Row } from '../tables';
import { touched } from '../visitRows/entered';
import type { RowsWhere } from '../visitRows/rowsWhere';
import { changeRows, kept, noteRows, saveValue } from '../visitRows/saveValue';

// The displayed products of a visit, of every brand: a row for each.

export type DisplayRow = Row<typeof display>;
type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;

/** Older reports write -1 for a quantity that is not entered. */
const hasQuantity = "IFNULL(quanity, 'null') NOT IN ('null', -1)";
const values = ['price', 'fsmValue', 'quanityDisplay', 'quanitySuggest', 'quantitySuggest', 'quantityStock'];
const isFilled = [hasQuantity, ...[...values, 'displayArea', 'tagPOPId'].map(touched)].join(' OR ');
/** All rows of a brand hold its number of mock-ups. Only the first of them counts as filled because of it. */
const hasMockups = `displayId IN (SELECT MIN(displayId) FROM asked WHERE ${touched('mockupValue')} GROUP BY division)`;

/**
 * Products of categories in which their brand has no reported product. It is used in `NOT IN`, where a null `productId`
 * would exclude every row.
 */
const unreported = `SELECT productId FROM (
    SELECT productId, MAX(report IS 1 AND ${isProduct}) OVER (PARTITION BY type, categoryName) AS isReported FROM products
  ) WHERE NOT isReported AND productId IS NOT NULL`;

/** The visit's entries with the names of the products, by default of every brand. */
export const getDisplayResult = ({ workId }: Visit, brandId = everyBrand, onlyReported = false) =>
  query<DisplayRow & Pick<Product, 'productName' | 'categoryName'>>(
    `WITH asked AS (
       SELECT * FROM display WHERE workId = ?1 ${onlyReported ? `AND productId NOT IN (${unreported})` : ''}
     )
     SELECT mine.*, productName, categoryName, IFNULL(products.division, mine.division) AS division
     FROM (SELECT * FROM asked WHERE ${isFilled} OR ${hasMockups}) AS mine
     LEFT JOIN products USING (productId) WHERE ?2 IN (type, ${everyBrand}) ORDER BY displayId`,
    valuesOf([workId, brandId]),
  );

export const rowsOf = (condition: string, ...more: SqlValue[]) =>
  query<DisplayRow>(`SELECT * FROM display WHERE ${condition} ORDER BY displayId`, more);

export const getDisplayUpload = (workId: number) => rowsOf(`workId = ? AND ${hasQuantity}`, workId);

/** Makes the function that saves one value of a product. */
export const saving = (column: 'quanity' | 'price') => (row: { [Name in keyof DisplayRow]?: SqlValue }) =>
  saveValue(display, { ...row, displayId: null, upload: 0 }, { key: ['workId', 'productId'], set: [column] });

export const insertDisplay = saving('quanity');

/**
 * Selects the rows of a brand. `displayRef` is one of its categories, or null for all of them. Undefined selects no
 * row.
 */
type OfBrand = Pick<DisplayRow, 'workId' | 'division'> & { displayRef?: string | null };
export const ofBrand = ({ workId, division, displayRef }: OfBrand) => ({
  workId,
  division,
  ...(displayRef !== null && { displayRef }),
});

export const updateNoteDisplayReport = ({ displayComment, ...which }: OfBrand & Pick<DisplayRow, 'displayComment'>) =>
  noteRows(display, ofBrand(which), { displayComment });

export const updateShelveDisplayReport = ({
  quantityShelves,
  ...which
}: OfBrand & Pick<DisplayRow, 'quantityShelves'>) => changeRows(display, ofBrand(which), { quantityShelves });

type Noted = Omit<RowsWhere<typeof display>, 'displayComment'> & Pick<DisplayRow, 'displayComment'>;
/** Saves the note of any rows, such as those of a sub-category. */
export const updateNoteDisplay = ({ displayComment, ...which }: Noted) => noteRows(display, which, { displayComment });

export const updateMockupDisplay = ({ workId, division, mockupValue }: Partial<DisplayRow>) =>
  changeRows(display, { workId, division }, { mockupValue });

export const deleteAllDisplayResult = (workId: number) =>
  kept(QueryStringSql('DELETE FROM display WHERE workId = ?', [workId]));
