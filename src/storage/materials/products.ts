import { query } from '../database';
import { valuesOf, write } from '../database/rows';
import { type displayTarget, type posm, posmByShop, type products, type Row } from '../tables';
import { addedProducts } from '../visitRows/addedProducts';
import { entered, enteredValue } from '../visitRows/entered';
import { asEntered, type EntriesOf, enteredColumns } from '../visitRows/enteredColumns';
import { changeRows, kept } from '../visitRows/saveValue';
import { seedVisit } from '../visitRows/seedVisit';
import { storeAndDay, type Visit } from './visit';

// The material on the products of a store: one row for each product and day.

export type PosmRow = Row<typeof posmByShop>;
type Product = Row<typeof products>;
type Kind = Row<typeof posm>;

export interface CategoryTab extends Pick<Product, 'categoryId' | 'category' | 'categoryName'> {
  totalRow: number;
  /** The rows with a value. */
  displayInput: number;
}

/**
 * Inserts the products that have a target, with their last display. Rows that the report by model has inserted get the
 * last display, too.
 */
async function seed(visit: Visit) {
  await seedVisit(posmByShop, {
    visit: storeAndDay(visit),
    item: ['productId'],
    columns: { productId: 'productId', displayValue: 'displayLast', posmList: 'posmList', addMore: '0', upload: '0' },
    from: 'displayTarget WHERE shopId = ?1',
    values: valuesOf([visit.shopId]),
  });
  // Only once, so that cleared entries stay empty. The last `posmList` is only copied together with the last count.
  const sql = `UPDATE posmByShop SET addMore = 0, displayValue = IFNULL(displayValue, displayLast),
      posmList = IIF(displayValue IS NULL, IFNULL(posmByShop.posmList, last.posmList), posmByShop.posmList)
    FROM displayTarget AS last WHERE last.shopId = posmByShop.shopId AND last.productId = posmByShop.productId
      AND posmByShop.shopId = ? AND reportDate = ? AND addMore IS NULL AND upload IS NOT 1`;
  await write(posmByShop, () => [{ sql, params: valuesOf(storeAndDay(visit)) }]);
}

/**
 * SQL condition for the rows of this report: the product has a target or was added. In the same table, the report by
 * model has a row for every product.
 */
const isListed = '(addMore IS 1 OR posmByShop.productId IN (SELECT productId FROM displayTarget WHERE shopId = ?1))';

/** The rows that belong to this report. */
export const listedRows = (visit: Visit) =>
  query<Pick<PosmRow, 'id'> & Pick<Product, 'categoryId'>>(
    `SELECT posmByShop.id, categoryId FROM posmByShop LEFT JOIN products USING (productId)
     WHERE shopId = ?1 AND reportDate = ?2 AND ${isListed}`,
    valuesOf(storeAndDay(visit)),
  );
export const idsOf = (rows: readonly Pick<PosmRow, 'id'>[]) => rows.map(({ id }) => id);

/** The categories of the day's products. */
export async function PosmTargetGroup(visit: Visit): Promise<CategoryTab[]> {
  await seed(visit);
  return query<CategoryTab>(
    `SELECT categoryId, category, categoryName, COUNT(*) AS totalRow, SUM(${entered('displayValue')}) AS displayInput
     FROM posmByShop LEFT JOIN products USING (productId) WHERE shopId = ?1 AND reportDate = ?2 AND ${isListed}
     GROUP BY categoryId, categoryName`,
    valuesOf(storeAndDay(visit)),
  );
}

export type PosmProduct = PosmRow &
  Pick<Product, 'productCode' | 'productName' | 'categoryId' | 'category' | 'categoryName'> &
  Pick<Product, 'subCategory' | 'segment' | 'subCatId'> &
  Pick<Row<typeof displayTarget>, 'defaultValue'>;

/** The day's products, the highest targets first and added ones last. */
export async function PosmTargetGetList(visit: Visit) {
  await seed(visit);
  return query<PosmProduct>(
    `SELECT posmByShop.*, productCode, productName, categoryId, category, categoryName, subCategory, segment, subCatId,
       defaultValue
     FROM posmByShop LEFT JOIN products USING (productId)
     LEFT JOIN displayTarget AS target ON target.productId = posmByShop.productId AND target.shopId = posmByShop.shopId
     WHERE posmByShop.shopId = ?1 AND reportDate = ?2 AND ${isListed} ORDER BY defaultValue DESC, categoryId, subCatId`,
    valuesOf(storeAndDay(visit)),
  );
}

const added = addedProducts(
  posmByShop,
  (visit) => ({ ...storeAndDay(visit), displayValue: 1 }),
  ['shopId', 'reportDate'],
  isListed,
);
export const { list: GetProductMore, add: AddMoreProduct } = added;

/** Removes an added product. If the report by model uses the table, the row stays for it. */
export const removeProduct = ({ id, shopId = null, reportDate = null }: Pick<PosmRow, 'id'> & Partial<PosmRow>) =>
  kept(
    write(posmByShop, () => [
      {
        sql: `DELETE FROM posmByShop WHERE id = ?2 AND NOT EXISTS (
          SELECT 1 FROM posmByShop WHERE shopId = ?1 AND reportDate = ?3 AND NOT ${isListed})`,
        params: [shopId, id, reportDate],
      },
      { sql: 'UPDATE posmByShop SET addMore = NULL WHERE id = ?', params: [id] },
    ]),
  );

const entries = enteredColumns(posmByShop, {
  displayValue: asEntered,
  posmList: asEntered,
  posmNote: (note) => asEntered(note) ?? '',
});

/** Saves the entries that `row` has. */
export const PosmUpdate = ({ id, ...row }: Pick<PosmRow, 'id'> & EntriesOf<typeof entries>) =>
  entries.change({ id }, row);

/** Saves the note of the report. It replaces the notes of the products. */
export const PosmNote = async (visit: Visit, posmNote: string | null) =>
  changeRows(posmByShop, { id: idsOf(await listedRows(visit)) }, { posmNote });

/** Clears the entries of the day, or of one category. Null selects the products without a category. */
export async function PosmClearData(visit: Visit, categoryId?: number | null) {
  const rows = await listedRows(visit);
  return entries.clear({ id: idsOf(rows.filter((row) => categoryId === undefined || row.categoryId === categoryId)) });
}

/** A rule of the report. With the code 0, the count must be above 0; with 1, it must be 0. */
export interface Check {
  title: string;
  countInput: number;
  code: 0 | 1;
  /** The first product that breaks it. */
  productId?: number | null;
}

export async function ShowResult(visit: Visit): Promise<Check[]> {
  const rows = await PosmTargetGetList(visit);
  const withMaterial = new Set(
    (await query<{ productId: number }>('SELECT DISTINCT productId FROM posmGuid')).map(({ productId }) => productId),
  );
  const bare = rows.filter(
    (row) =>
      Number(row.displayValue) > 0 && enteredValue(row.posmList) === null && withMaterial.has(row.productId ?? 0),
  );
  return [
    {
      title: 'Sản phẩm đã nhập số lượng',
      countInput: rows.filter((row) => enteredValue(row.displayValue) !== null).length,
      code: 0,
    },
    { title: 'Sản phẩm trưng bày chưa nhập POSM', countInput: bare.length, code: 1, productId: bare[0]?.productId },
  ];
}

// The kinds of material.

export interface PosmKind {
  posmId: Kind['id'];
  posmName: Kind['itemName'];
  posmNameVN: Kind['itemNameVN'];
}
type GroupedKind = PosmKind & Pick<Kind, 'groupId' | 'groupName'>;

const kind = 'id AS posmId, itemName AS posmName, itemNameVN AS posmNameVN';

/** The kinds of material that belong on a product. */
export const PosmInGuid = (productId: number) =>
  query<PosmKind & { productId: number; Guid: 1 }>(
    `SELECT productId, ${kind}, 1 AS Guid FROM posmGuid JOIN posm ON id = posmId WHERE productId = ?`,
    [productId],
  );

export const PosmOutGuid = (productId: number) =>
  query<GroupedKind & { Guid: 0 }>(
    `SELECT ${kind}, groupId, groupName, 0 AS Guid FROM posm
     WHERE id NOT IN (SELECT posmId FROM posmGuid WHERE productId = ? AND posmId IS NOT NULL)`,
    [productId],
  );

export const GetListPosm = () => query<GroupedKind>(`SELECT ${kind}, groupId, groupName FROM posm`);
