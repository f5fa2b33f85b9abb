import { type Flag, isOn } from '@/core/format/read';
import type { WorkInfo } from '@/core/state/types';
import { _competitorId } from '@/editions/config';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { isProduct } from '../queries/productQuery';
import { ofScreen, ofVisit } from '../send/rowSends';
import { type products, promotionPrice, type Row } from '../tables';
import { asEntered, type EntriesOf, enteredColumns } from '../visitRows/enteredColumns';
import { changeRows } from '../visitRows/saveValue';
import { seedVisit } from '../visitRows/seedVisit';

// The prices of products in promotions that are seen in a visit. A promotion is a lower price or a gift.

type PromotionPrice = Row<typeof promotionPrice>;
type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;

export interface PricedProduct
  extends PromotionPrice,
    Pick<
      Product,
      'division' | 'productName' | 'productCode' | 'report' | 'categoryId' | 'categoryName' | 'subCatId' | 'subCategory'
    > {
  divisionId: number | null;
  /** 1: the listed price (`retailError`) or the promotion price (`discountError`) is invalid. */
  retailError: 0 | 1;
  discountError: 0 | 1;
}

const isWrong = (price: string) => `IFNULL(${price} BETWEEN 1 AND 9999 OR ${price} % 1000 > 0, 0)`;

/**
 * The visit's products of the own brand, or with `isAll` of all brands. Products that the visit lacks are first added
 * without prices.
 */
export async function getListPromotion({ workId, shopId, workDate }: Visit, isAll: Flag = 0): Promise<PricedProduct[]> {
  const brandId = isOn(isAll) ? null : _competitorId;
  await seedVisit(promotionPrice, {
    visit: { workId },
    item: ['productId'],
    columns: { productId: 'productId', shopId: '?1', workDate: '?2', promotionType: '0', upload: '0' },
    from: 'products WHERE ?3 IS NULL OR type = ?3',
    values: valuesOf([shopId, workDate, brandId]),
  });
  return query<PricedProduct>(
    `SELECT mine.*, type AS divisionId, division, productName, productCode, report, categoryId, categoryName, subCatId,
       subCategory, ${isWrong('retailPrice')} AS retailError, ${isWrong('discountPrice')} AS discountError
     FROM promotionPrice AS mine JOIN products USING (productId)
     WHERE workId = ?1 AND (?2 IS NULL OR type = ?2) AND productName IS NOT NULL AND ${isProduct}
     ORDER BY type, categoryId, productId`,
    valuesOf([workId, brandId]),
  );
}

/** The visit's rows as they are sent. */
export const getPromotionResult = ({ workId }: Visit) =>
  query<PromotionPrice>('SELECT * FROM promotionPrice WHERE workId = ? ORDER BY Id', valuesOf([workId]));

const entries = enteredColumns(promotionPrice, {
  retailPrice: asEntered,
  discountPrice: asEntered,
  promotionType: (value) => value ?? 0,
  giftName: (value) => value ?? '',
});

/** Saves the entries that the row has. The others stay as they are. */
export const updateItemPricePromotion = ({ Id, ...row }: Pick<PromotionPrice, 'Id'> & EntriesOf<typeof entries>) =>
  entries.change({ Id }, row);

const nothing = { retailPrice: null, discountPrice: null, promotionType: 0, giftName: '' };

export const clearAllPromotionPrice = ({ workId }: Visit) => changeRows(promotionPrice, { workId }, nothing);

export async function clearPromotionPriceByCat(
  { workId }: Visit,
  { categoryId, divisionId }: Pick<PricedProduct, 'categoryId' | 'divisionId'>,
) {
  const found = await query<Product>(
    'SELECT productId FROM products WHERE categoryId = ? AND type = ?',
    valuesOf([categoryId, divisionId]),
  );
  return changeRows(promotionPrice, { workId, productId: found.map(({ productId }) => productId) }, nothing);
}

export const uploadPromotionPrice = ofScreen<typeof promotionPrice, PromotionPrice>(promotionPrice, ofVisit);
