import type { WorkInfo } from '@/core/state/types';
import { QueryStringSql } from '../database';
import { valuesOf } from '../database/rows';
import { isProduct } from '../queries/productQuery';
import { display } from '../tables';
import { kept } from '../visitRows/saveValue';
import { seedVisit } from '../visitRows/seedVisit';

/** Gives a visit the store's last quantities where it has none. A field that the user has emptied stays so. */
export async function insertHistory({ workId, shopId }: Partial<WorkInfo>) {
  await kept(
    QueryStringSql(
      `UPDATE display SET quanity = hDisplay FROM historyDisplay AS last
       WHERE workId = ?1 AND last.shopId = ?2 AND last.productId = display.productId
         AND IFNULL(quanity, 'null') IN ('null', -1)`,
      valuesOf([workId, shopId]),
    ),
  );
  await seedVisit(display, {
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
}
