// How earlier screens listed and saved the stock of a visit.
import type { WorkInfo } from '@/core/state/types';
import { _competitorId } from '@/editions/config';
import { QueryStringSql } from '../database';
import { valuesOf } from '../database/rows';
import { everything, productRows } from '../queries/productQuery';
import { stockout } from '../tables';
import { kept, noteRows } from '../visitRows/saveValue';
import { rowsOf } from './entries';
import { where } from './products';

type Visit = Partial<WorkInfo>;

export const getStockRes = (workId: number, productId: number) => rowsOf('productId = ?', workId, productId);

/** Replaces the counted stock by the store's last stock. */
export const updateStockByHistory = ({ workId, shopId }: Visit) =>
  kept(
    QueryStringSql(
      `UPDATE stockout SET quanity = stock, upload = IIF(quanity IS stock, upload, 0)
       FROM (SELECT mine.rowid AS place, stock FROM stockout AS mine
         LEFT JOIN stockHistory AS last ON last.productId = mine.productId AND last.shopId = ?2 WHERE workId = ?1)
       WHERE stockout.rowid = place`,
      valuesOf([workId, shopId]),
    ),
  );

/** Marks the stock as sent. Not needed after `uploadStockoutData`, which does so itself. */
export const updateStatusStock = ({ workId }: Visit) => noteRows(stockout, { workId }, { upload: 1 });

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
