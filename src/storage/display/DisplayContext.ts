import type { WorkInfo } from '@/core/state/types';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { ofUnsent, ofVisit } from '../send/rowSends';
import { displayByShop, type products, type Row } from '../tables';
import { addedProducts } from '../visitRows/addedProducts';
import { entered } from '../visitRows/entered';
import { asEntered, type EntriesOf, enteredColumns } from '../visitRows/enteredColumns';
import { noteRows } from '../visitRows/saveValue';
import { seedVisit } from '../visitRows/seedVisit';

type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;
type TargetRow = Row<typeof displayByShop>;

export interface TargetProduct
  extends TargetRow,
    Pick<Product, 'productCode' | 'productName' | 'category' | 'categoryName' | 'subCategory' | 'segment'> {
  subCategories: Product['subSegment'];
}

const seed = ({ workId, shopId, workDate }: Visit) =>
  seedVisit(displayByShop, {
    visit: { workId },
    item: ['productId'],
    columns: { shopId: 'shopId', reportDate: '?2', productId: 'productId', upload: '0' },
    from: 'displayTarget WHERE shopId = ?1',
    values: valuesOf([shopId, workDate]),
    once: true,
  });

async function DisplayTargetGetList(visit: Visit) {
  await seed(visit);
  return query<TargetProduct>(
    `SELECT mine.*, productCode, productName, category, categoryName, subCategory, segment, subSegment AS subCategories
     FROM displayByShop AS mine JOIN products USING (productId) WHERE workId = ? ORDER BY categoryId, subCatId, id`,
    valuesOf([visit.workId]),
  );
}

export interface TargetCategory extends Pick<Product, 'category' | 'categoryName'> {
  totalRow: number;
  /** The products with a quantity. */
  countInput: number;
}

async function categories(visit: Visit) {
  await seed(visit);
  return query<TargetCategory>(
    `SELECT category, categoryName, COUNT(*) AS totalRow, SUM(${entered('displayValue')}) AS countInput
     FROM displayByShop JOIN products USING (productId) WHERE workId = ? GROUP BY categoryName ORDER BY categoryId`,
    valuesOf([visit.workId]),
  );
}

const entries = enteredColumns(displayByShop, {
  displayValue: asEntered,
  priceValue: asEntered,
  netValue: asEntered,
  fsmValue: asEntered,
  popValue: asEntered,
});

const added = addedProducts(
  displayByShop,
  ({ workId, shopId, workDate }) => ({ workId, shopId, reportDate: workDate, upload: 0 }),
  ['workId'],
);

/** The display of a visit compared with the store's targets: a row for each product that has one, or was added. */
export const DisplayContext = {
  DisplayTargetGetList,
  DisplayGroup: categories,
  taskDone: categories,
  GetProductMore: added.list,
  AddMore: added.add,
  removeAdd: added.remove,
  DTUpdateItem: ({ id, ...row }: Pick<TargetRow, 'id'> & EntriesOf<typeof entries>) => entries.change({ id }, row),
  displayUpload: ofUnsent(displayByShop, ofVisit),
  /** Opens a sent report again, because the manager wants it. */
  reopen: ({ workId }: Visit) => noteRows(displayByShop, { workId }, { upload: 0 }),
};
