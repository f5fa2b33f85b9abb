import { _competitorId, All_Select, ofEdition, ravenelApp } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { everything, type Names, type ProductColumn, productRows } from './productQuery';

// The products that the report screens list. An empty filter selects everything.

export const order: ProductColumn[] = ['type', 'categoryId', 'subCatId'];
/** All columns, with the market name of the brand as `division`. */
export const byMarket = { ...everything, division: 'marketName' } as const;
export const inReport = {
  productId: 'productId',
  categoryId: 'categoryId',
  productName: 'productName',
  unit: 'unit',
  productCode: 'productCode',
  catID: 'catID',
  category: 'category',
  categoryName: 'category',
  marketName: 'marketName',
  division: 'division',
  type: 'type',
  subCategory: 'subCategory',
  subCatId: 'subCatId',
  productLine: 'productLine',
  errorPrice: 'errorPrice',
  price: 'price',
  orderBy: 'orderBy',
  segmentId: 'segmentId',
  segment: 'segment',
  SubSegmentId: 'subSegmentId',
  SubSegment: 'subSegment',
  report: 'report',
  isCheck: 'isCheck',
} as const satisfies Names;
export const choice = { ...everything, id: 'productId', name: 'productName' } as const;

export const named = ['productName'] as const;

export const getAllProductList = (search: string | null) =>
  productRows({ select: choice, search: { text: search, in: named } });

type Choice = SqlValue | undefined;

/** One edition only lists its own brand. In the others, "all brands" means the own brand, if there is one. */
const ownBrandOnly = (brand: Choice) =>
  ofEdition({ [ravenelApp]: true }, false) || (brand === All_Select && _competitorId !== 0) ? _competitorId : null;

export const getItemsProduct = (brand: Choice, category: Choice, subCategory: Choice) =>
  productRows({
    select: inReport,
    where: { division: brand, type: ownBrandOnly(brand), category, subCategory },
    filled: named,
    orderBy: order,
  });

export const getItemsProductZeph = (marketName: Choice, category: Choice, subCategory: Choice) =>
  productRows({
    select: { ...byMarket, categoryName: 'category' },
    where: { marketName, category, subCategory },
    filled: named,
    orderBy: order,
  });
