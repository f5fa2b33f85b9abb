import { _competitorId } from '@/editions/config';
import { getProductSO } from '@/storage/queries/products';
import { getCategoryByProduct, getSegmentByProduct, getSubSegmentByProduct } from '@/storage/sellOut/products';
import type { OnlineSellOutRow } from '@/storage/sellOut/SelloutAPI';

// A product of the own brand can be found by its category, segment and sub-segment. Choosing a product fills them in.

export async function loadProducts() {
  const [[, ...category], segment, subSegment, product] = await Promise.all([
    getCategoryByProduct(_competitorId),
    getSegmentByProduct(),
    getSubSegmentByProduct(),
    getProductSO(_competitorId),
  ]);
  return { category, segment, subSegment, product };
}

export type Products = Awaited<ReturnType<typeof loadProducts>>;
export type Level = keyof Products;

/** At most one row of each list. */
export type Selection = { [Name in Level]?: Products[Name][number] };

/** The rows of a level that belong to the nearest choice above it. */
export function offeredBy(products: Products, level: Level, { category, segment, subSegment }: Selection) {
  const lists: { [Name in Level]: () => Products[Name] } = {
    category: () => products.category,
    segment: () => products.segment.filter(({ categoryId }) => !category || categoryId === category.id),
    subSegment: () =>
      products.subSegment.filter((one) =>
        segment ? one.segmentId === segment.id : !category || one.categoryId === category.id,
      ),
    product: () =>
      products.product.filter((one) => {
        if (subSegment) return one.subSegment === subSegment.name;
        if (segment) return one.segment === segment.name;
        return !category || one.category === category.name;
      }),
  };
  return lists[level]();
}

const withId = <Row extends { id: number | null }>(rows: readonly Row[], id: number | null | undefined) =>
  rows.find((row) => row.id === id);
const named = <Row extends { name: string | null }>(rows: readonly Row[], ...names: (string | null | undefined)[]) =>
  rows.find(({ name }) => !!name && names.includes(name));

/** The selection after a choice. The levels below it are cleared, and empty levels above it are filled in. */
export function selected(products: Products, old: Selection, level: Level, id: number | null): Selection {
  const category = old.category;
  if (level === 'category') return { category: withId(products.category, id) };
  if (level === 'segment') {
    const segment = withId(products.segment, id);
    return { category: category ?? withId(products.category, segment?.categoryId), segment };
  }
  if (level === 'subSegment') {
    const subSegment = withId(products.subSegment, id);
    return {
      category: category ?? withId(products.category, subSegment?.categoryId),
      segment: old.segment ?? withId(products.segment, subSegment?.segmentId),
      subSegment,
    };
  }
  const product = withId(products.product, id);
  return {
    category: category ?? named(products.category, product?.category),
    segment: old.segment ?? named(products.segment, product?.segment),
    subSegment: old.subSegment ?? named(products.subSegment, product?.subSegment),
    product,
  };
}

/** The selection that a sale was made with. */
export const selectionOf = (products: Products, sale: Partial<OnlineSellOutRow>): Selection => ({
  category: named(products.category, sale.category, sale.subCategory),
  segment: named(products.segment, sale.segment),
  subSegment: named(products.subSegment, sale.subSegment),
  product: withId(products.product, sale.productId),
});
