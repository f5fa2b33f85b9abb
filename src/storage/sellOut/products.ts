import { _competitorId } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { query } from '../database';
import { type Names, type ProductColumn, productRows } from '../queries/productQuery';
import type { competitor, Row } from '../tables';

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

interface BrandChoice {
  id: number | null;
  name: string | null;
  orderBy: number | null;
}

/** The own brand and those that are tracked, after the entry that stands for no choice. */
export const getCompetiorByTracking = () =>
  query<BrandChoice>(
    `SELECT 0 AS id, '--chọn--' AS name, 0 AS orderBy
     UNION ALL SELECT DISTINCT type, division, 0 FROM products WHERE type = ? AND IFNULL(division, 'null') <> 'null'
     UNION ALL SELECT DISTINCT competitorId, competitorName, orderBy FROM trackingCompetitor
     ORDER BY orderBy`,
    [_competitorId],
  );

type Filter = Partial<Record<ProductColumn, SqlValue>>;

const matching =
  <const Select extends Names>(select: Select, distinct?: true) =>
  (filter: Filter) =>
    productRows({ select, exactly: filter, withPseudo: true, distinct });

export const getListProduct = matching({
  id: 'productId',
  name: 'productName',
  type: 'type',
  division: 'division',
  categoryId: 'categoryId',
  categoryName: 'categoryName',
  subCatId: 'subCatId',
  subCategory: 'subCategory',
});

export const getSubCategoryByProduct = matching(
  { id: 'subCatId', name: 'subCategory', categoryId: 'categoryId', type: 'type' },
  true,
);

/** The categories in which the sales of other brands are reported. */
export const getListCatProduct = () =>
  productRows({
    select: { categoryId: 'categoryId', categoryName: 'categoryName' },
    where: { report: 1 },
    distinct: true,
  });

export const getListCompetitor = () => query<Row<typeof competitor>>('SELECT * FROM competitor');

// The classes of the own brand's products, each once.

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

/** A product as its sale names it. */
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
