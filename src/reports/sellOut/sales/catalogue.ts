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

/** The fields of the form, and what they offer: the keys of the levels are those of their fields. */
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
  // Most sales are of the own brand.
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

/** From the brand down, as columns of a sale. */
const levels = ['division', 'category', 'subcategory', 'segment', 'subsegment'] as const;
const noProduct: Entry = { productId: null, productCode: null, productName: null };

/** Fields that are chosen one after another. */
const chain = ['competitor', 'category', 'subcategory', 'segment', 'subsegment', 'products'] as const;
export type Level = (typeof chain)[number];
export const isLevel = (key: string): key is Level => chain.includes(key as Level);

/** What a level offers beside the choices above it. */
export function itemsOf(catalogue: Catalogue, field: Field, entry: Entry): Item[] {
  const items: Item[] = catalogue[field.key as Level];
  if (field.key === 'competitor') return field.isLocked ? items.filter(({ id }) => id === _competitorId) : items;
  const above = levels.slice(0, chain.indexOf(field.key as Level));
  return items.filter((item) => above.every((name) => !entry[name] || !(name in item) || item[name] === entry[name]));
}

/** What a choice makes of the sale: the choices below it go. */
export function chosen(catalogue: Catalogue, key: Level, item: Item): Entry {
  if (key === 'products') return withProduct(catalogue, item);
  const index = chain.indexOf(key);
  const below = Object.fromEntries(levels.slice(index + 1).map((name) => [name, null]));
  return {
    ...noProduct,
    ...below,
    ...(key === 'competitor' && { competitorId: item.id, categoryId: null }),
    ...(key === 'category' && { categoryId: item.id }),
    [levels[index] ?? '']: item.name,
  };
}

const hasCataloguePrice = ofEdition({ [velmarApp]: true, [jorvekApp]: true }, false);

/** A product brings its levels along, as far as the form has fields for them. */
function withProduct({ fields, category }: Catalogue, product: Item): Entry {
  const shown = levels.map((name, index) => {
    const isAsked = fields.some(({ key }) => key === chain[index]);
    return [name, isAsked ? product[name] : null];
  });
  const own = category.find(({ name, division }) => name === product.category && division === product.division);
  return {
    ...Object.fromEntries(shown),
    categoryId: own?.id,
    productId: product.id,
    productCode: product.productCode,
    productName: product.name,
    ...(hasCataloguePrice && { price: product.price }),
  };
}

/** Whose price is that of the catalogue. */
export const hasFixedPrice = ({ products }: Catalogue, { productId }: Entry) =>
  hasCataloguePrice && products.some(({ id, price }) => id === productId && !!price);

/** What is chosen after a level; nothing when the choice ends. */
export function levelAfter({ fields }: Catalogue, key: string, entry: Entry, settings: Settings): Field | undefined {
  const endsHere = !needsProduct(settings) || entry.competitorId !== _competitorId;
  if (key === 'products' || (key === 'category' && endsHere)) return;
  const index = fields.findIndex((field) => field.key === key);
  return fields.slice(index + 1).find((field) => isLevel(field.key));
}

const longList = 300;

/** A new sale is of the first brand; one with many products begins in its first category. */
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
