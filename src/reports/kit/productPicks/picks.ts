import { groupedBy } from '@/core/format/lists';
import { _competitorId, All_Select, ofEdition, zephApp } from '@/editions/config';
import {
  getCategoryProduct,
  getCategoryProductZeph,
  getCompetitorProductBy,
  getSubCatProduct,
  getSubCatProductZeph,
} from '@/storage/queries/productLevels';
import { getItemsProduct, getItemsProductZeph } from '@/storage/queries/productLists';
import { enteredValue } from '@/storage/visitRows/entered';

/** The picked names, or "" where nothing is picked. Picking a brand sets the two levels below it to null. */
export interface Picks {
  brand: string;
  category: string | null;
  subCategory: string | null;
}
export const noPicks: Picks = { brand: '', category: '', subCategory: '' };

/** Picks a name and clears the levels below it. */
export const picked: { [Level in keyof Picks]: (picks: Picks, name: string) => Picks } = {
  brand: (_, brand) => ({ brand, category: null, subCategory: null }),
  category: (picks, category) => ({ ...picks, category, subCategory: '' }),
  subCategory: (picks, subCategory) => ({ ...picks, subCategory }),
};

/** In one edition the picked brand is the name of a market. */
const catalogue = ofEdition(
  {
    [zephApp]: {
      categories: getCategoryProductZeph,
      subCategories: getSubCatProductZeph,
      products: getItemsProductZeph,
    },
  },
  { categories: getCategoryProduct, subCategories: getSubCatProduct, products: getItemsProduct },
);

const all = { id: 0, name: All_Select };

export const loadCompetitor = async () => [all, ...(await getCompetitorProductBy(_competitorId))];

export const loadCategory = async ({ brand }: Picks) =>
  brand === '' ? [] : [all, ...(await catalogue.categories(brand))];

export const loadSubCat = async ({ brand, category }: Picks) =>
  brand === '' || category === '' ? [all] : [all, ...(await catalogue.subCategories(brand, category))];

export const sections = [{ by: 'division' }, { by: 'categoryName' }, { by: 'subCategory' }] as const;

/** Puts the rows of each section together. The sections stay in the order in which they first occur. */
const inSections = <Row>(rows: Row[], [section, ...inner]: readonly { by: keyof Row }[]): Row[] =>
  section ? [...groupedBy(rows, section.by).values()].flatMap((own) => inSections(own, inner)) : rows;

/**
 * The products that match the picks, in the order of `sections`. One without a sub-category gets one that is named
 * after its category.
 */
export async function loadProducts({ brand, category, subCategory }: Picks) {
  const products = (await catalogue.products(brand, category, subCategory))
    .filter(({ division }) => division)
    .map((product) => (product.subCatId ? product : { ...product, subCategory: `sub-${product.categoryName}` }));
  // Several brand ids can share a name.
  return inSections(products, sections);
}

/** A visit's entry for a product. */
interface Counted {
  productId: number | null;
  quanity: number | null;
  displayComment: string | null;
  upload: number | null;
}

type Product = Awaited<ReturnType<typeof loadProducts>>[number];

/** The products with the entries of the visit. With `isDone`, only products that have an entry. */
export function DisplayItemMap(products: readonly Product[], counted: readonly Counted[], isDone: boolean) {
  const entered = new Map(counted.map((row) => [row.productId, row]));
  return products
    .filter(({ productId }) => !isDone || entered.has(productId))
    .map((product) => {
      const { quanity = null, displayComment = null, upload = 0 } = entered.get(product.productId) ?? {};
      return {
        ...product,
        divisionId: Number(product.type),
        quanity: enteredValue(quanity),
        haveBusiness: null,
        displayComment,
        upload,
      };
    });
}

export type PickedItem = ReturnType<typeof DisplayItemMap>[number];
