import { query } from '../database';
import { valuesOf } from '../database/rows';
import { type displayTarget, type posm, posmByShop, type products, type Row } from '../tables';
import { addedProducts } from '../visitRows/addedProducts';
import { entered, enteredValue } from '../visitRows/entered';
import { asEntered, type EntriesOf, enteredColumns } from '../visitRows/enteredColumns';
import { changeRows } from '../visitRows/saveValue';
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

/** Products with a target start from the last display. */
const seed = (visit: Visit) =>
  seedVisit(posmByShop, {
    visit: storeAndDay(visit),
    item: ['productId'],
    columns: { productId: 'productId', displayValue: 'displayLast', posmList: 'posmList', upload: '0' },
    from: 'displayTarget WHERE shopId = ?1',
    values: valuesOf([visit.shopId]),
  });

/** The categories of the day's products. */
export async function PosmTargetGroup(visit: Visit): Promise<CategoryTab[]> {
  await seed(visit);
  return query<CategoryTab>(
    `SELECT categoryId, category, categoryName, COUNT(*) AS totalRow, SUM(${entered('displayValue')}) AS displayInput
     FROM posmByShop LEFT JOIN products USING (productId) WHERE shopId = ? AND reportDate = ?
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
     WHERE posmByShop.shopId = ? AND reportDate = ? ORDER BY defaultValue DESC, categoryId, subCatId`,
    valuesOf(storeAndDay(visit)),
  );
}

const added = addedProducts(posmByShop, (visit) => ({ ...storeAndDay(visit), displayValue: 1 }), [
  'shopId',
  'reportDate',
]);
export const { list: GetProductMore, add: AddMoreProduct, remove: removeProduct } = added;

const entries = enteredColumns(posmByShop, {
  displayValue: asEntered,
  posmList: asEntered,
  posmNote: (note) => asEntered(note) ?? '',
});

/** Keeps what a row has of the entries, as it is typed. */
export const PosmUpdate = ({ id, ...row }: Pick<PosmRow, 'id'> & EntriesOf<typeof entries>) =>
  entries.change({ id }, row);

/** The note of the report takes the place of those of the products. */
export const PosmNote = (visit: Visit, posmNote: string | null) =>
  changeRows(posmByShop, storeAndDay(visit), { posmNote });

/** Empties the day's rows, or those of one category; null is that of products without one. */
export async function PosmClearData(visit: Visit, categoryId?: number | null) {
  if (categoryId === undefined) return entries.clear(storeAndDay(visit));
  const rows = await query<Pick<PosmRow, 'id'>>(
    `SELECT posmByShop.id FROM posmByShop LEFT JOIN products USING (productId)
     WHERE shopId = ? AND reportDate = ? AND categoryId IS ?`,
    valuesOf([...Object.values(storeAndDay(visit)), categoryId]),
  );
  return entries.clear({ id: rows.map(({ id }) => id) });
}

/** A rule of the report: with the code 0 there must be some, with 1 there must be none. */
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

/** Those that belong on a product. */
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
