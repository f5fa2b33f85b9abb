import type { Choice } from '@/components/pick/PickSheet';
import { phrase, plainFinder } from '@/core/format/text';
import {
  getCategoryByProduct,
  getCompetitorByProduct,
  getListDealer,
  getListProducts,
} from '@/storage/sellIn/products';
import { type Entry, hasProduct } from './entry';

/**
 * The lists from which the parts of a line are chosen. Each key is the beginning of a column name, such as `dealer` in
 * `dealerId`.
 */
export async function loadLists() {
  const [dealer, competitor, category, product] = await Promise.all([
    getListDealer(),
    getCompetitorByProduct(),
    getCategoryByProduct(),
    getListProducts(),
  ]);
  return { dealer, competitor, category, product };
}

export type Lists = Awaited<ReturnType<typeof loadLists>>;
export type Level = keyof Lists;
type Item = Lists['dealer'][number];

export const levels: [level: Level, label: string][] = [
  ['dealer', 'Nhà phân phối'],
  ['competitor', 'Hãng'],
  ['category', 'Ngành hàng'],
  ['product', 'Sản phẩm'],
];

/** The products of the chosen brand and category; all while neither is chosen. */
const productsBelow = (products: Lists['product'], { competitorId, categoryId }: Entry) =>
  products.filter(
    (product) =>
      (!competitorId || product.competitorId === competitorId) && (!categoryId || product.categoryId === categoryId),
  );

/** The list for a level. It first shows the rows that match the earlier choices, while a search finds all rows. */
export const choiceOf = (lists: Lists, level: Level, entry: Entry): Choice<Item> => ({
  title: phrase`Tìm kiếm ${levels.find(([name]) => name === level)?.[1].toLowerCase()}`,
  rows: level === 'product' ? productsBelow(lists.product, entry) : lists[level],
  whole: lists[level],
  id: 'id',
  name: 'name',
  numbering: '. ',
  searchFor: 'Tìm kiếm...',
  find: plainFinder,
  chosen: [entry[`${level}Id`]],
});

const noProduct = { productId: 0, productName: null };

/** Returns what a choice changes in the line. */
export function chosen(lists: Lists, level: Level, item: Item, entry: Entry): Entry {
  const choice = { [`${level}Id`]: item.id, [`${level}Name`]: item.name };
  if (level === 'competitor') return { ...choice, ...(!hasProduct({ competitorId: item.id }) && noProduct) };
  if (level === 'category') return { ...choice, ...(item.id !== entry.categoryId && noProduct) };
  if (level !== 'product') return choice;
  const categoryId = lists.product.find(({ id }) => id === item.id)?.categoryId;
  return { ...choice, categoryId, categoryName: lists.category.find(({ id }) => id === categoryId)?.name };
}

export function levelAfter(level: Level, entry: Entry): Level | undefined {
  const next = levels[levels.findIndex(([name]) => name === level) + 1]?.[0];
  return next === 'product' && !hasProduct(entry) ? undefined : next;
}
