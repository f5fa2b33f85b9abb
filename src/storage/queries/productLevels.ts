import { isOn } from '@/core/format/read';
import { ofEdition, zephApp } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { productRows } from './productQuery';

// The brands, categories and sub-categories of the products, as pickers offer them one after another.

/** The brand with this id. With `byMarket` 1, and always in one edition, every brand by its market name. */
export const getCompetitorProductBy = (brandId: number | null, byMarket: number | string = 0) =>
  ofEdition({ [zephApp]: true }, false) || isOn(byMarket)
    ? productRows({
        select: { id: 'type', name: 'marketName', itemName: 'division' },
        distinct: true,
        orderBy: ['type'],
      })
    : productRows({
        select: { id: 'type', name: 'division', itemName: 'division' },
        where: { type: brandId },
        distinct: true,
        orderBy: ['type'],
      });

type Brand = 'division' | 'marketName';

/** An empty text selects every brand. The "all" entry of a picker, or null, matches none. */
const ofBrand = (column: Brand, brand: string | null) => (brand === '' ? {} : { [column]: brand });

const categoriesOf = (column: Brand) => (brand: string | null) =>
  productRows({
    select: { id: 'categoryId', name: 'category' },
    exactly: ofBrand(column, brand),
    onePer: 'categoryId',
  });
export const getCategoryProduct = categoriesOf('division');
export const getCategoryProductZeph = categoriesOf('marketName');

const subCategoriesOf = (column: Brand, level: 'category' | 'categoryId') => {
  return (brand: string | null, category: SqlValue) =>
    productRows({
      select: { id: 'subCatId', name: 'subCategory' },
      exactly: { ...ofBrand(column, brand), [level]: category },
      distinct: true,
    });
};
export const getSubCatProduct = subCategoriesOf('division', 'category');
export const getSubCatProductZeph = subCategoriesOf('marketName', 'category');
export const getSubCatByCateId = subCategoriesOf('division', 'categoryId');
