/*
 * Offers the choices at each level of the product catalogue, narrowed by what was chosen above. A
 * caller passes the chosen codes in the order of `levels`; they become a filter for `productRows`,
 * and the rows come back as unselected `LevelItem`s. Nothing is remembered between calls.
 */
import { type ProductColumn, type ProductQuery, productRows } from '../queries/productQuery';

// The levels by which a product is found, from the brand down.

export interface LevelItem {
  /** What the levels below are filtered by. */
  code: string | number | null;
  name: string | null;
  selected: boolean;
  details?: string | null;
}

/** The codes chosen so far, from the brand down. A missing code means all. */
type Chosen = readonly (LevelItem['code'] | undefined)[];

const levels = ['division', 'category', 'subCategory', 'segment', 'subSegment'] as const satisfies ProductColumn[];

/**
 * Pairs codes with columns by position, so the order of `levels` must match that of the arguments.
 * The codes ('A', undefined, 'OLED') give division 'A', subCategory 'OLED' and null, meaning no
 * filter, for the other three.
 */
const whereOf = (chosen: Chosen) =>
  Object.fromEntries(levels.map((column, index) => [column, chosen[index] ?? null])) as Record<
    ProductColumn,
    string | number | null
  >;

type Fixed = Pick<ProductQuery<never>, 'filled' | 'positive' | 'withPseudo' | 'orderBy'>;

const level =
  (code: ProductColumn, name: ProductColumn, fixed: Fixed) =>
  async (...chosen: Chosen): Promise<LevelItem[]> => {
    // Many products share a level, so without `distinct` an entry would be repeated for each of
    // them.
    const found = await productRows({ select: { code, name }, where: whereOf(chosen), distinct: true, ...fixed });
    return found.map((item) => ({ code: item.code, name: item.name as string | null, selected: false }));
  };

export const CategoryContext = {
  GetDivision: level('division', 'division', { filled: ['division'], withPseudo: true }),
  GetCategory: level('category', 'categoryName', { filled: ['category'], orderBy: ['category'] }),
  GetSubCate: level('subCategory', 'subCategory', {
    positive: ['subCatId'],
    withPseudo: true,
    orderBy: ['subCategory'],
  }),
  GetSegment: level('segment', 'segment', { positive: ['segmentId'], orderBy: ['segment'] }),
  GetSubSegment: level('subSegment', 'subSegment', { positive: ['segmentId'], orderBy: ['subSegment'] }),

  async GetProduct(...chosen: Chosen): Promise<LevelItem[]> {
    const found = await productRows({
      select: { code: 'productId', productCode: 'productCode', productName: 'productName', details: 'details' },
      where: whereOf(chosen),
      orderBy: ['productCode'],
    });
    // Code and name are joined without a separator: 'T1' and ' Tivi 1' give 'T1 Tivi 1'. If either
    // is null or empty, that value becomes the name.
    return found.map(({ code, productCode, productName, details }) => ({
      code,
      name: productCode && productName && productCode + productName,
      selected: false,
      details,
    }));
  },
};
