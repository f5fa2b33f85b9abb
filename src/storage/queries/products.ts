import { _competitorId, ofEdition, ravenelApp, zephApp } from '@/editions/config';
import { query } from '../database';
import { everything, type Names, type ProductColumn, productRows } from './productQuery';

/** The number of rows, including those that stand for an empty report. */
export async function CountProduct(): Promise<number> {
  const [answer] = await query<{ totalProduct: number }>('SELECT COUNT(*) AS totalProduct FROM products');
  return answer?.totalProduct ?? 0;
}

/** The catalogue. */
export const getAllProduct = () => productRows({ select: everything, orderBy: ['type', 'categoryId', 'productName'] });

export const getProductByType = (brandId: number) =>
  productRows({
    select: { ...everything, id: 'productId', name: 'productName' },
    where: { type: brandId },
    orderBy: ['categoryId', 'productName'],
  });

export const getCategoryPromotion = () =>
  productRows({ select: { id: 'categoryId', name: 'categoryName' }, onePer: 'categoryId' });

/** The product that stands for a visit without a sale. */
export const getNOSELLSO = () =>
  productRows({ select: { productId: 'productId' }, where: { productCode: 'NOSELL' }, withPseudo: true });

// The levels of the sell-out form. Products of category 123 are never offered.

const except = { categoryId: 123 };
/** The one brand that is sold; null for all. */
const brandSold = ofEdition({ [ravenelApp]: _competitorId, [zephApp]: _competitorId }, null);

const level = <Select extends Names>(select: Select, filled?: ProductColumn[]) =>
  productRows({ select, filled, except, distinct: true });

export const getCompetitorSO = () =>
  productRows({
    select: { id: 'type', name: 'division' },
    where: { type: brandSold },
    filled: ['division'],
    onePer: 'type',
  });

export const getCategorySO = () => level({ id: 'categoryId', name: 'category', division: 'division' });

export const getSubCategorySO = () =>
  level({ id: 'subCatId', name: 'subCategory', category: 'category', division: 'division' });

export const getSegmentSO = () =>
  level({ id: 'segmentId', name: 'segment', category: 'category', subcategory: 'subCategory', division: 'division' }, [
    'segmentId',
  ]);

export const getSubSegmentSO = () =>
  level(
    { id: 'subSegmentId', name: 'subSegment', segment: 'segment', subcategory: 'subCategory', category: 'category' },
    ['subSegmentId'],
  );

export const getProductSO = (brandId: number) =>
  productRows({
    select: {
      productId: 'productId',
      id: 'productId',
      name: 'productName',
      productName: 'productName',
      products: 'productName',
      productCode: 'productCode',
      division: 'division',
      category: 'category',
      subCategory: 'subCategory',
      subcategory: 'subCategory',
      segment: 'segment',
      subSegment: 'subSegment',
      subsegment: 'subSegment',
      price: 'price',
    },
    where: { type: brandId },
    except,
    orderBy: ['categoryId', 'subCatId', 'segmentId'],
  });
