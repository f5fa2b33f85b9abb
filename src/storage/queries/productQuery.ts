import { All_Select } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { query } from '../database';
import { products, type Row } from '../tables';

export type ProductColumn = keyof typeof products.columns;
export type Names = Record<string, ProductColumn>;
type Values = Partial<Record<ProductColumn, SqlValue>>;

/** Every column under its own name; `{ ...everything, id: 'productId' }` adds a name. */
export const everything = Object.fromEntries(Object.keys(products.columns).map((column) => [column, column])) as {
  [Column in ProductColumn]: Column;
};

export interface ProductQuery<Select extends Names> {
  /** The members of the returned rows, each with its column. */
  select: Select;
  /** Columns and what they hold. "-- Tất cả --", null and "" choose everything. */
  where?: Values;
  /** Columns and the one value that they hold; without a value nothing is found. */
  exactly?: Values;
  except?: Values;
  /** Columns that must have a value. */
  filled?: readonly ProductColumn[];
  /** Columns that must be above 0, such as the id of a segment. */
  positive?: readonly ProductColumn[];
  /** Products that hold the text in one of the columns; "" finds everything. */
  search?: { text: string | null; in: readonly ProductColumn[] };
  /** Also the products that stand for an empty report. */
  withPseudo?: true;
  /** Leaves out duplicate rows. */
  distinct?: true;
  /** One product for each value of the column. */
  onePer?: ProductColumn;
  orderBy?: readonly ProductColumn[];
}

/** Leaves out what stands for an empty report. */
export const isProduct = "IFNULL(productCode, '') NOT IN ('OOS', 'NOSELL')";

const choosesAll = (value: SqlValue | undefined) =>
  value === All_Select || value === null || value === undefined || value === '';

type ProductAnswer<Select extends Names> = { [Name in keyof Select]: Row<typeof products>[Select[Name]] };

/** The query behind the pick lists. Returns an empty list if the database fails. */
export function productRows<const Select extends Names>(choice: ProductQuery<Select>) {
  const { where = {}, exactly = {}, except = {}, filled = [], positive = [], search, orderBy = [] } = choice;
  const values: SqlValue[] = [];
  const bound = (value: SqlValue) => {
    values.push(value);
    return '?';
  };
  const tests = [
    !choice.withPseudo && isProduct,
    ...Object.entries(where).map(([column, value]) => !choosesAll(value) && `${column} = ${bound(value)}`),
    ...Object.entries(exactly).map(([column, value]) => `${column} = ${bound(value ?? null)}`),
    ...Object.entries(except).map(([column, value]) => `${column} IS NOT ${bound(value)}`),
    ...filled.map((column) => `${column} IS NOT NULL`),
    ...positive.map((column) => `${column} > 0`),
    search?.text &&
      `(${search.in.map((column) => `INSTR(LOWER(${column}), LOWER(${bound(search.text)}))`).join(' OR ')})`,
  ].filter(Boolean);
  const names = Object.entries(choice.select).map(([name, column]) => `${column} AS ${name}`);
  const sql = [
    `SELECT ${choice.distinct ? 'DISTINCT' : ''} ${names} FROM products`,
    tests.length && `WHERE ${tests.join(' AND ')}`,
    choice.onePer && `GROUP BY ${choice.onePer}`,
    orderBy.length && `ORDER BY ${orderBy}`,
  ];
  return query<ProductAnswer<Select>>(sql.filter(Boolean).join(' '), values);
}
