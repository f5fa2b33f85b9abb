import type { WorkInfo } from '@/core/state/types';
import { valuesOf } from '../database/rows';
import { isProduct } from '../queries/productQuery';
import { display } from '../tables';
import { seedVisit } from '../visitRows/seedVisit';

/** Adds the rows that a visit lacks for products of the store's last display, with their quantities and prices. */
export const insertHistory = ({ workId, shopId }: Partial<WorkInfo>) =>
  seedVisit(display, {
    visit: { workId },
    item: ['productId'],
    columns: {
      productId: 'productId',
      quanity: 'hDisplay',
      price: 'hPrice',
      division: 'division',
      categoryId: 'categoryId',
      subCatId: 'subCatId',
      subCategory: 'subCategory',
      displayRef: 'categoryName',
      displayComment: "''",
      upload: '0',
    },
    from: `historyDisplay JOIN products USING (productId) WHERE shopId = ?1 AND productName IS NOT NULL AND ${isProduct}`,
    values: valuesOf([shopId]),
  });
