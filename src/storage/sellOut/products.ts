import { _competitorId } from '@/editions/config';
import { productRows } from '../queries/productQuery';

// What the sell-out screens offer to choose from.

const nothingChosen = { id: 0, name: '--chọn--' };

/** The categories of a brand, or of all, after the entry that stands for no choice. */
export const getCategoryByProduct = async (brandId?: number) => [
  { ...nothingChosen, type: 0 },
  ...(await productRows({
    select: { id: 'categoryId', name: 'category', type: 'type' },
    where: { type: brandId },
    distinct: true,
  })),
];

/** The categories in which the sales of other brands are reported. */
export const getListCatProduct = () =>
  productRows({
    select: { categoryId: 'categoryId', categoryName: 'categoryName' },
    where: { report: 1 },
    distinct: true,
  });

// The segments and sub-segments of the own brand's products, each once.

export const getSegmentByProduct = () =>
  productRows({
    select: { id: 'segmentId', name: 'segment', subCatId: 'subCatId', categoryId: 'categoryId', type: 'type' },
    where: { type: _competitorId },
    positive: ['segmentId'],
    onePer: 'segmentId',
  });

export const getSubSegmentByProduct = () =>
  productRows({
    select: {
      id: 'subSegmentId',
      name: 'subSegment',
      segmentId: 'segmentId',
      subCatId: 'subCatId',
      categoryId: 'categoryId',
      type: 'type',
    },
    where: { type: _competitorId },
    filled: ['subSegmentId'],
    onePer: 'subSegmentId',
  });

/** A product, with the column names of a sale. */
export async function saleProduct(productId: number) {
  const [product] = await productRows({
    select: {
      productId: 'productId',
      productCode: 'productCode',
      productName: 'productName',
      competitorId: 'type',
      division: 'division',
      categoryId: 'categoryId',
      category: 'category',
      subcategory: 'subCategory',
      segment: 'segment',
      subsegment: 'subSegment',
    },
    where: { productId },
  });
  return product;
}
