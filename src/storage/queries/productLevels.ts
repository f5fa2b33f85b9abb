import { isOn } from '@/core/format/read';
import { ofEdition, zephApp } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { productRows } from './productQuery';

// The brands, categories and sub-categories of the products, as pickers offer them one after another.

/** One brand; every brand by the name of its market in the edition that groups so, and with `byMarket` 1. */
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

/** "" stands for every brand. The "all" entry of a picker, or no choice, has nothing below it. */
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
