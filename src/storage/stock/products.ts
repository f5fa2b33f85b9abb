import { everything, productRows } from '../queries/productQuery';

// The products that the stock reports list.

export const where = { report: 1 };

export const getAllProductStock = () =>
  productRows({
    select: everything,
    where,
    filled: ['productName'],
    orderBy: ['type', 'categoryId', 'subCatId', 'productId'],
  });
