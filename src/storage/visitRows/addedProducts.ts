import type { WorkInfo } from '@/core/state/types';
import { QueryStringSql, query } from '../database';
import { type Column, insertMissing, matches, upserting, valuesOf, write } from '../database/rows';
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

/** Lists, adds and removes products of a visit that are not among its targets. */
export const addedProducts = <Table extends VisitTable, New extends Partial<Row<Table>>>(
  table: Table,
  /** What a new row of the visit holds. */
  newRow: (visit: Visit) => New,
  /** The columns of `newRow` that identify the visit's rows. */
  key: readonly (Column<Table> & keyof New)[],
  /** SQL condition for the rows of this report, in a table that another report also uses. */
  isListed = 'TRUE',
) => ({
  /** The products that can still be added. */
  async list(visit: Visit): Promise<(MoreProduct & New)[]> {
    const row = newRow(visit);
    const found = await query<Omit<MoreProduct, 'addMore'>>(
      `SELECT productId, productCode, productName, category, categoryName, subCategory AS subcategory, segment
       FROM products WHERE ${isProduct} AND productId NOT IN (
         SELECT productId FROM ${table.tableName} WHERE ${matches(key)} AND productId IS NOT NULL AND ${isListed}
       )`,
      valuesOf(key.map((name) => row[name])),
    );
    return found.map((product) => ({ ...product, addMore: 0, ...row }));
  },
  /** Adds each product once, even after two presses. An existing row only changes in `addMore`. */
  add: (rows: (MoreProduct & New)[]) =>
    kept(
      write(table, () =>
        rows.flatMap((row) => {
          const which = Object.fromEntries([...key, 'productId'].map((name) => [name, row[name as keyof typeof row]]));
          const columns = Object.entries(row).filter(([name]) => name in table.columns);
          const added = { addMore: 1 } as Partial<Row<Table>>;
          return [
            insertMissing(table, Object.fromEntries(columns), which),
            ...upserting(table, which as Partial<Row<Table>>, added),
          ];
        }),
      ),
    ),
  remove: ({ id }: { id: number }) => kept(QueryStringSql(`DELETE FROM ${table.tableName} WHERE id = ?`, [id])),
});
