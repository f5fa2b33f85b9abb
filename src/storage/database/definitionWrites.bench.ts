/*
 * Times `Insert` against the quickest of three hand-written inserts into an in-memory table with
 * the same columns. Both sides empty their table outside the timed function, so the deletion does
 * not count.
 */
import { DatabaseSync } from 'node:sqlite';
import { compare, timed } from '../../../bench/compare';
import { productRows } from '../../../bench/products';
import { products } from '../tables';
import { DeleteAll, Insert, UpGradeDB } from '.';

test('Insert, against the quickest of three plain ways', async () => {
  await UpGradeDB();
  const rows = productRows(50_000);
  const columns = Object.keys(products.columns) as (keyof (typeof rows)[number])[];
  const fields = products.tableFields.map(({ columnName, dataType }) => `${columnName} ${dataType}`);

  const ours = async () => {
    await DeleteAll(products);
    return timed(() => Insert(products, rows));
  };
  const plain = new DatabaseSync(':memory:');
  plain.exec(`CREATE TABLE products (${fields})`);
  const rowsAtOnce = (count: number) => {
    plain.exec('DELETE FROM products');
    return timed(() => {
      const places = `(${columns.map(() => '?')})`;
      // The array becomes comma-separated groups of placeholders. The row count must be divisible
      // by `count`, as 50,000 is by 1, 10 and 50, because a shorter last slice would not fill all
      // placeholders.
      const statement = plain.prepare(`INSERT INTO products VALUES ${Array(count).fill(places)}`);
      plain.exec('BEGIN');
      for (let start = 0; start < rows.length; start += count) {
        const some = rows.slice(start, start + count);
        statement.run(...some.flatMap((row) => columns.map((column) => row[column] ?? null)));
      }
      plain.exec('COMMIT');
    });
  };
  const bare = async () => Math.min(await rowsAtOnce(1), await rowsAtOnce(10), await rowsAtOnce(50));
  await compare('Insert of 50,000 products, Node', ours, bare);
}, 120_000);
