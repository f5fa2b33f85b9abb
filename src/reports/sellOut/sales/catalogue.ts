import { today } from '@/core/format/dates';
import { _competitorId, jorvekApp, ofEdition, velmarApp } from '@/editions/config';
import { getRequestSellout } from '@/storage/queries/masterLists';
import {
  getCategorySO,
  getCompetitorSO,
  getProductSO,
  getSegmentSO,
  getSubCategorySO,
  getSubSegmentSO,
} from '@/storage/queries/products';
import { getStoreListSO } from '@/storage/visits/dayStores';
import { type Entry, type Field, fieldsOf, needsProduct, type Settings } from './fields';

/** The fields of the form, and the items of each level under the key of its field. */
export async function loadCatalogue() {
  const [rows, shop, brands, products, category, subcategory, segment, subsegment] = await Promise.all([
    getRequestSellout(),
    getStoreListSO('', today()),
    getCompetitorSO(),
    getProductSO(_competitorId),
    getCategorySO(),
    getSubCategorySO(),
    getSegmentSO(),
    getSubSegmentSO(),
  ]);
  // The own brand comes first, because most sales are of it.
  const competitor = brands.sort((one, other) => Number(other.id === _competitorId) - Number(one.id === _competitorId));
  return { fields: fieldsOf(rows), shop, competitor, category, subcategory, segment, subsegment, products };
}

export type Catalogue = Awaited<ReturnType<typeof loadCatalogue>>;

/** An entry of a level, with the names of the levels above it. */
export interface Item {
  id: number | null;
  name: string | null;
  division?: string | null;
  category?: string | null;
  subcategory?: string | null;
  segment?: string | null;
  subsegment?: string | null;
  productCode?: string | null;
  price?: number | null;
}

/** The levels from the brand down, as columns of a sale. */
const levels = ['division', 'category', 'subcategory', 'segment', 'subsegment'] as const;
const noProduct: Entry = { productId: null, productCode: null, productName: null };

/** Fields that are chosen one after another. */
const chain = ['competitor', 'category', 'subcategory', 'segment', 'subsegment', 'products'] as const;
export type Level = (typeof chain)[number];
export const isLevel = (key: string): key is Level => chain.includes(key as Level);

/** The items of a level that match the choices above it. */
export function itemsOf(catalogue: Catalogue, field: Field, entry: Entry): Item[] {
  const items: Item[] = catalogue[field.key as Level];
  if (field.key === 'competitor') return field.isLocked ? items.filter(({ id }) => id === _competitorId) : items;
  const above = levels.slice(0, chain.indexOf(field.key as Level));
  return items.filter((item) => above.every((name) => !entry[name] || !(name in item) || item[name] === entry[name]));
}

const isAsked = ({ fields }: Catalogue, level: Level | undefined) => fields.some(({ key }) => key === level);

const categoryOf = ({ category }: Catalogue, item: Item) =>
  category.find(({ name, division }) => name === item.category && division === item.division);

/** Returns what a choice changes in the sale. The levels below it are cleared. */
export function chosen(catalogue: Catalogue, key: Level, item: Item): Entry {
  if (key === 'products') return withProduct(catalogue, item);
  const index = chain.indexOf(key);
  const below = Object.fromEntries(levels.slice(index + 1).map((name) => [name, null]));
  // The user may choose a lower level first.
  const above = isAsked(catalogue, 'category') && categoryOf(catalogue, item);
  return {
    ...noProduct,
    ...below,
    ...(above && { category: above.name, categoryId: above.id }),
    ...(key === 'competitor' && { competitorId: item.id, categoryId: null }),
    ...(key === 'category' && { categoryId: item.id }),
    [levels[index] ?? '']: item.name,
  };
}

const hasCataloguePrice = ofEdition({ [velmarApp]: true, [jorvekApp]: true }, false);

/** Returns what the choice of a product changes in the sale. Levels without a field in the form are null. */
function withProduct(catalogue: Catalogue, product: Item): Entry {
  const shown = levels.map((name, index) => [name, isAsked(catalogue, chain[index]) ? product[name] : null]);
  return {
    ...Object.fromEntries(shown),
    categoryId: categoryOf(catalogue, product)?.id,
    productId: product.id,
    productCode: product.productCode,
    productName: product.name,
    ...(hasCataloguePrice && { price: product.price }),
  };
}

/** Whether the price of the product comes from the catalogue, so that it can't be changed. */
export const hasFixedPrice = ({ products }: Catalogue, { productId }: Entry) =>
  hasCataloguePrice && products.some(({ id, price }) => id === productId && !!price);

/** The field that is asked for after a level; undefined after the last one. */
export function levelAfter({ fields }: Catalogue, key: string, entry: Entry, settings: Settings): Field | undefined {
  const endsHere = !needsProduct(settings) || entry.competitorId !== _competitorId;
  if (key === 'products' || (key === 'category' && endsHere)) return;
  const index = fields.findIndex((field) => field.key === key);
  return fields.slice(index + 1).find((field) => isLevel(field.key));
}

const longList = 300;

/** A new sale starts with the first brand. If that brand has many products, it also starts with the first category. */
export function firstChoice(catalogue: Catalogue): Entry {
  const [brand] = catalogue.competitor;
  const [first] = catalogue.category.filter(({ division }) => division === brand?.name);
  if (!brand || !first) return {};
  const isLong = catalogue.products.filter(({ division }) => division === brand.name).length > longList;
  return {
    ...chosen(catalogue, 'competitor', brand),
    ...(isLong && chosen(catalogue, 'category', first)),
  };
}
