import type { WorkInfo } from '@/core/state/types';
import { QueryStringSql, query, seedMissing } from '../database';
import { type Column, matches, valuesOf } from '../database/rows';
import { isProduct } from '../queries/productQuery';
import type { products, Row, TableDefinition } from '../tables';
import { kept } from './saveValue';

type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;
type VisitTable = TableDefinition<{ id: string; productId: 'INTEGER'; addMore: 'INTEGER' }>;

/** A product outside the targets of a visit, as a row to add. */
export interface MoreProduct
  extends Pick<Product, 'productId' | 'productCode' | 'productName' | 'category' | 'categoryName' | 'segment'> {
  subcategory: Product['subCategory'];
  /** Set by the user who chooses it. */
  addMore: number | boolean;
}

/** What a user does with products that a visit has beside its targets. */
export const addedProducts = <Table extends VisitTable, New extends Partial<Row<Table>>>(
  table: Table,
  /** What a new row of the visit holds. */
  newRow: (visit: Visit) => New,
  /** Which of that tells the visit's rows from all others. */
  key: readonly (Column<Table> & keyof New)[],
) => ({
  /** The products that the visit has no row for. */
  async list(visit: Visit): Promise<(MoreProduct & New)[]> {
    const row = newRow(visit);
    const found = await query<Omit<MoreProduct, 'addMore'>>(
      `SELECT productId, productCode, productName, category, categoryName, subCategory AS subcategory, segment
       FROM products WHERE ${isProduct} AND productId NOT IN (
         SELECT productId FROM ${table.tableName} WHERE ${matches(key)} AND productId IS NOT NULL
       )`,
      valuesOf(key.map((name) => row[name])),
    );
    return found.map((product) => ({ ...product, addMore: 0, ...row }));
  },
  /** Two presses add a product once. */
  add: (rows: (MoreProduct & New)[]) =>
    kept(
      seedMissing(table, rows.map((row) => ({ ...row, addMore: Number(row.addMore) })) as Partial<Row<Table>>[], [
        ...key,
        'productId',
      ]),
    ),
  remove: ({ id }: { id: number }) => kept(QueryStringSql(`DELETE FROM ${table.tableName} WHERE id = ?`, [id])),
});
