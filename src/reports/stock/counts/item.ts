import type { StockOfVisit } from '@/storage/stock/entries';

/** A product of a store or a warehouse with its stock. */
export type StockItem = Pick<
  StockOfVisit,
  | 'productId'
  | 'productName'
  | 'productCode'
  | 'division'
  | 'divisionId'
  | 'categoryId'
  | 'categoryName'
  | 'subCatId'
  | 'subCategory'
  | 'quanity'
  | 'haveBusiness'
  | 'upload'
>;

/** Returns one product from each category of each brand, to stand for that category. */
export const categoriesOf = <Item extends StockItem>(items: readonly Item[]) => [
  ...new Map(items.map((item) => [`${item.divisionId} ${item.categoryName}`, item])).values(),
];
