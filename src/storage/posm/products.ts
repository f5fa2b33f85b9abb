/*
 * Prepares, lists, edits and checks a visit's rows in posmByShop, which are found by store and
 * day. PosmTargetGroup comes first, since it creates the rows from displayTarget;
 * PosmTargetGetList and ShowResult read just what is there. Edits change those rows, and the next
 * read shows them. The last queries need no visit: they tell the kinds of material apart by their
 * links to a product in posmGuid.
 */
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { type displayTarget, type posm, posmByShop, type products, type Row } from '../tables';
import { addedProducts } from '../visitRows/addedProducts';
import { entered } from '../visitRows/entered';
import { changeRows, noteRows } from '../visitRows/saveValue';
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

/** The categories of the day's products. Those with a target start from the last display. */
export async function PosmTargetGroup(visit: Visit): Promise<CategoryTab[]> {
  await seedVisit(posmByShop, {
    visit: storeAndDay(visit),
    item: ['productId'],
    columns: { productId: 'productId', displayValue: 'displayLast', posmList: 'posmList', upload: '0' },
    from: 'displayTarget WHERE shopId = ?1',
    values: valuesOf([visit.shopId]),
  });
  // The left join keeps a row whose product is not in products; it falls in a group with null
  // category fields. Displays of 4, null and 2 in one category give totalRow 3 and displayInput 2.
  return query<CategoryTab>(
    `SELECT categoryId, category, categoryName, COUNT(*) AS totalRow, SUM(${entered('displayValue')}) AS displayInput
     FROM posmByShop LEFT JOIN products USING (productId) WHERE shopId = ? AND reportDate = ?
     GROUP BY categoryId, categoryName`,
    valuesOf(storeAndDay(visit)),
  );
}

/**
 * defaultValue is null for a product without a target. SQLite sorts null lowest, so the descending
 * order puts it last.
 */
export type PosmProduct = PosmRow &
  Pick<Product, 'productCode' | 'productName' | 'categoryId' | 'category' | 'categoryName'> &
  Pick<Product, 'subCategory' | 'segment' | 'subCatId'> &
  Pick<Row<typeof displayTarget>, 'defaultValue'>;

/** The day's products, the highest targets first and added ones last. */
export const PosmTargetGetList = (visit: Visit) =>
  query<PosmProduct>(
    `SELECT posmByShop.*, productCode, productName, categoryId, category, categoryName, subCategory, segment, subCatId,
       defaultValue
     FROM posmByShop LEFT JOIN products USING (productId)
     LEFT JOIN displayTarget AS target ON target.productId = posmByShop.productId AND target.shopId = posmByShop.shopId
     WHERE posmByShop.shopId = ? AND reportDate = ? ORDER BY defaultValue DESC, categoryId, subCatId`,
    valuesOf(storeAndDay(visit)),
  );

/**
 * An added product starts with a display of 1, so ShowResult can ask for its material at once.
 */
const added = addedProducts(posmByShop, (visit) => ({ ...storeAndDay(visit), displayValue: 1 }), [
  'shopId',
  'reportDate',
]);
export const { list: GetProductMore, add: AddMoreProduct, remove: removeProduct } = added;

/**
 * A missing note, null and the text 'null' are all stored as an empty text, so a caller must pass
 * the note it wants to keep.
 */
export const PosmUpdate = ({ id, displayValue, posmList, posmNote }: Partial<PosmRow>) =>
  changeRows(posmByShop, { id }, { displayValue, posmList, posmNote: posmNote === 'null' ? '' : (posmNote ?? '') });

export const PosmNote = (visit: Visit, posmNote: string | null) =>
  noteRows(posmByShop, storeAndDay(visit), { posmNote });

const productsOf = async (categoryId: number) =>
  (await query<Product>('SELECT productId FROM products WHERE categoryId = ?', [categoryId])).map(
    (row) => row.productId,
  );

/** Empties the day's rows, or those of one category. */
export async function PosmClearData(visit: Visit, categoryId?: number) {
  const where = storeAndDay(visit);
  // The rows stay, so totalRow does not change. The category is known only through products, hence
  // the list of ids; comparing with undefined lets a categoryId of 0 still mean one category.
  return changeRows(
    posmByShop,
    categoryId === undefined ? where : { ...where, productId: await productsOf(categoryId) },
    { displayValue: null, posmList: null, posmNote: null },
  );
}

/** A rule of the report: with the code 0 there must be some, with 1 there must be none. */
export interface Check {
  title: string;
  countInput: number;
  code: 0 | 1;
}

/**
 * A sum over no rows is null, so IFNULL makes a day without rows give 0 and 0: the first rule
 * fails, the second holds. A display of 3 without material counts for the first, and for the
 * second only if posmGuid has the product.
 */
export async function ShowResult(visit: Visit): Promise<Check[]> {
  const [found] = await query<{ counted: number; bare: number }>(
    `SELECT IFNULL(SUM(${entered('displayValue')}), 0) AS counted,
       IFNULL(SUM(displayValue > 0 AND NOT ${entered('posmList')} AND productId IN (SELECT productId FROM posmGuid)), 0) AS bare
     FROM posmByShop WHERE shopId = ? AND reportDate = ?`,
    valuesOf(storeAndDay(visit)),
  );
  return [
    { title: 'Sản phẩm đã nhập số lượng', countInput: found?.counted ?? 0, code: 0 },
    { title: 'Sản phẩm trưng bày chưa nhập POSM', countInput: found?.bare ?? 0, code: 1 },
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

/**
 * One null in the subquery would make NOT IN reject every kind, so nulls are left out. A product
 * without links gets all kinds.
 */
export const PosmOutGuid = (productId: number) =>
  query<GroupedKind & { Guid: 0 }>(
    `SELECT ${kind}, groupId, groupName, 0 AS Guid FROM posm
     WHERE id NOT IN (SELECT posmId FROM posmGuid WHERE productId = ? AND posmId IS NOT NULL)`,
    [productId],
  );

export const GetListPosm = () => query<GroupedKind>(`SELECT ${kind}, groupId, groupName FROM posm`);
