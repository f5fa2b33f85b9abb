/*
 * Reads the product catalogue in two steps, both without pseudo-products: the categories of each
 * brand with their counts, then the products of one such category.
 */
import { query } from '../database';
import type { products, Row } from '../tables';
import { isProduct } from './productQuery';

type Product = Row<typeof products>;

/** The products of a brand in one category, counted. */
export interface CategoryCount extends Pick<Product, 'type' | 'division' | 'categoryId' | 'categoryName'> {
  count: number;
  /** 1 when reports list one of them. */
  reported: number;
}

/**
 * Rows are grouped by division and category, so type and category name need an aggregate to give
 * one value. For the report values 0, 1 and null, `report = 1` gives 0, 1 and null; MAX skips the
 * null and returns 1.
 */
export const getCategoryCounts = () =>
  query<CategoryCount>(
    `SELECT MIN(type) AS type, division, categoryId, MAX(categoryName) AS categoryName, COUNT(*) AS count,
       MAX(report = 1) AS reported
     FROM products WHERE ${isProduct} GROUP BY division, categoryId ORDER BY MIN(type), categoryId`,
  );

export interface CatalogueRow
  extends Pick<Product, 'productId' | 'productName' | 'productCode' | 'subCategory' | 'segment' | 'price'> {
  /** What a search looks at. */
  words: string;
}

/**
 * `IS` also matches null, so a group without a division or category can be opened with the values
 * of its CategoryCount. Each part of `words` has its IFNULL because a single null would make the
 * whole text null.
 */
export const getCategoryProducts = ({ division, categoryId }: Pick<Product, 'division' | 'categoryId'>) =>
  query<CatalogueRow>(
    `SELECT productId, productName, productCode, subCategory, segment, price,
       IFNULL(productName, '') || ' ' || IFNULL(productCode, '') || ' ' || IFNULL(subCategory, '') || ' ' ||
       IFNULL(segment, '') AS words
     FROM products WHERE ${isProduct} AND division IS ? AND categoryId IS ? ORDER BY productName`,
    [division, categoryId],
  );
