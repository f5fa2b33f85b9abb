import { _competitorId } from '@/editions/config';
import { everything, productRows } from '../queries/productQuery';

// The products that the stock reports list, with their brands and categories.

const where = { report: 1 };

export const getAllProductStock = () =>
  productRows({
    select: everything,
    where,
    filled: ['productName'],
    orderBy: ['type', 'categoryId', 'subCatId', 'productId'],
  });

export const getAllCategoryByProduct = () =>
  productRows({
    select: {
      categoryId: 'categoryId',
      categoryName: 'categoryName',
      competitorId: 'type',
      competitorName: 'division',
    },
    where,
    filled: ['productName'],
    distinct: true,
    orderBy: ['type', 'categoryId'],
  });

export const getlistTabByCategory = (brandId: number) =>
  productRows({
    select: { categoryId: 'categoryId', categoryName: 'categoryName' },
    where: { ...where, type: brandId },
    distinct: true,
    orderBy: ['categoryId'],
  });

export const getCompetitorByProduct = () =>
  productRows({
    select: { id: 'type', name: 'division', itemName: 'division' },
    where,
    distinct: true,
    orderBy: ['type'],
  });

export const GetListInvetoryReport = (marketName: string | null, search: string | null) =>
  productRows({
    select: everything,
    where: { type: _competitorId, marketName },
    filled: ['productName'],
    search: { text: search, in: ['productName', 'productCode'] },
    orderBy: ['type', 'categoryId', 'subCatId'],
  });
