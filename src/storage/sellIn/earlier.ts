// What earlier forms of an order offered to choose from.
import { listRows } from '../queries/masterLists';
import { getSegmentByProduct, getSubSegmentByProduct } from '../sellOut/products';
import { getCategoryByProduct, getCompetitorByProduct, getListDealer, getListProducts, ownProducts } from './products';

export const getSubCategoryByProduct = () =>
  ownProducts({ id: 'subCatId', name: 'subCategory', categoryId: 'categoryId', type: 'type' }, { onePer: 'subCatId' });

/** All choices, from the distributors down to the products. */
export const getAllDataConfig = () =>
  Promise.all([
    getListDealer(),
    getCompetitorByProduct(),
    getCategoryByProduct(),
    getSubCategoryByProduct(),
    getSegmentByProduct(),
    getSubSegmentByProduct(),
    getListProducts(),
  ]);

/** How orders may be entered. */
export const getConfigSellIn = () => listRows('ListCode = ? ORDER BY OrderBy', ['SELLIN_CONFIG']);
