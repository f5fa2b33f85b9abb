import type { WorkInfo } from '@/core/state/types';
import type { SqlValue, Statement } from '@/platform/sqlite';
import { QueryStringSql, query } from '../database';
import { valuesOf, write } from '../database/rows';
import { photoChanges } from '../photos/photoChanges';
import { type Row, sellOut } from '../tables';
import { entered, enteredValue } from '../visitRows/entered';
import { changeRows, kept } from '../visitRows/saveValue';

/** What was sold to a customer in a visit. */
export type Sale = Row<typeof sellOut>;

/** A sale before the database gives it its number. */
export type NewSale = Partial<Omit<Sale, 'sellId'>>;

type Visit = Partial<WorkInfo>;

/** The visit's sales, the newest first. */
export const getResSellOut = ({ workId }: Visit) =>
  query<Sale>('SELECT * FROM sellOut WHERE workId = ? ORDER BY sellId DESC', valuesOf([workId]));

/** The visit's sales that are not sent: a list in `res`, or why the database does not tell them. */
export const SellOutUpload = ({ workId }: Visit) =>
  QueryStringSql<Sale>(
    'SELECT * FROM sellOut WHERE workId = ? AND upload IS NOT 1 ORDER BY sellId',
    valuesOf([workId]),
  );

/** A condition on `sellOut`, and its values. */
type Alike = [condition: string, values: SqlValue[]];

/** The unsent sales that tell the same as a new one; where it names no customer or phone, theirs may be any. */
function likeSale(sale: NewSale): Alike {
  const tests = ['workId IS ?', 'productId IS ?', 'category IS ?', 'upload <> 1'];
  const values = valuesOf([sale.workId, sale.productId, sale.category]);
  const same = (column: 'customer' | 'phone' | 'serial' | 'IMEI2', whenEmpty: string[]) => {
    const value = enteredValue(sale[column]);
    if (value) values.push(value);
    tests.push(...(value ? [`${column} = ?`] : whenEmpty));
  };
  same('customer', []);
  same('phone', []);
  same('serial', ["IFNULL(serial, '') = ''"]);
  same('IMEI2', ["IFNULL(IMEI2, '') = ''"]);
  return [tests.join(' AND '), values];
}

/**
 * Adds the quantity of a new sale to those that are alike, or makes a row of it when there is none, in one step. The
 * photos of its invoice belong to the sale that takes it. `more` is a part of the same write.
 */
export const addSale = (
  sale: NewSale,
  [condition, values]: Alike,
  takers = condition,
  more: readonly Statement[] = [],
) =>
  kept(
    write(sellOut, () => {
      const names = Object.keys(sellOut.columns).filter((name) => name in sale);
      const add: Statement = {
        sql: `UPDATE sellOut SET quantity = IFNULL(quantity, 0) + ? WHERE ${takers}`,
        params: [Number(sale.quantity) || 0, ...values],
      };
      const insert: Statement = {
        sql: `INSERT INTO sellOut (${names}) SELECT ${names.map(() => '?')}
          WHERE NOT EXISTS (SELECT 1 FROM sellOut WHERE ${condition})`,
        params: [...valuesOf(names.map((name) => sale[name as keyof NewSale])), ...values],
      };
      const handOver: Statement = {
        sql: `UPDATE photos SET guid = IFNULL((SELECT NULLIF(guiId, '') FROM sellOut WHERE ${takers}), guid)
          WHERE guid = ?`,
        params: [...values, enteredValue(sale.guiId ?? null)],
      };
      return [add, insert, handOver, ...more];
    }),
  ).finally(photoChanges.tell);

/**
 * Keeps a new sale. One that is like it takes its quantity, and keeps its own price and note; the `closed` ones take
 * nothing. Answers whether the phone has kept it; the user is told when not.
 */
export function SellOutInsert(
  sale: NewSale,
  closed: readonly Pick<Sale, 'sellId'>[] = [],
  more?: readonly Statement[],
): Promise<boolean> {
  const [like, values] = likeSale(sale);
  const condition = `${like} AND sellId NOT IN (SELECT value FROM json_each(?))`;
  const alike: Alike = [condition, [...values, JSON.stringify(closed.map(({ sellId }) => sellId))]];
  return addSale(sale, alike, `sellId = (SELECT MIN(sellId) FROM sellOut WHERE ${condition})`, more);
}

/** Corrects a sale. Answers whether the phone keeps it. */
export const correctSale = (sellId: number, sale: NewSale) => changeRows(sellOut, { sellId }, sale);

/** Deletes a sale that the server does not have. */
export const deleteSale = ({ sellId }: Pick<Sale, 'sellId'>) =>
  kept(write(sellOut, () => [{ sql: 'DELETE FROM sellOut WHERE sellId = ? AND upload IS NOT 1', params: [sellId] }]));

type Done = (answer: { statusId: 200; messeger: string }) => unknown;

export const SELLOUTContext = {
  /** Says that nothing was sold in a visit that has no sale; `done` hears of it when the phone keeps it. */
  async NoSell({ workId, shopId, workDate }: Visit, done: Done): Promise<void> {
    const sql = `INSERT INTO sellOut
        (workId, shopId, reportDate, productId, productCode, productName, division, quantity, upload)
      SELECT ?1, ?2, ?3, productId, productCode, productName, division, 0, 0 FROM products
      WHERE productCode = 'NOSELL' AND NOT EXISTS (SELECT 1 FROM sellOut WHERE workId = ?1)`;
    const params = valuesOf([workId, shopId, workDate]);
    if (await kept(write(sellOut, () => [{ sql, params }]))) await done({ statusId: 200, messeger: 'Đã lưu' });
  },

  /** How many products were sold in a visit. */
  async TotalSellOut({ workId }: Visit): Promise<number> {
    const [sum] = await query<{ total: number | null }>(
      "SELECT SUM(quantity) AS total FROM sellOut WHERE workId = ? AND productCode IS NOT 'NOSELL'",
      valuesOf([workId]),
    );
    return sum?.total ?? 0;
  },
};

/** A serial number, small or capital letters alike; what has none is like no other. */
const holds = (column: 'serial' | 'IMEI2', parameter: string) =>
  `${column} = ${parameter} COLLATE NOCASE AND ${entered(column)}`;

/** The sales of any visit with a serial number. */
export const CheckIMEISellout = (value: string, kind?: string) =>
  query<Sale>(`SELECT * FROM sellOut WHERE ${holds(kind === 'IMEI2' ? 'IMEI2' : 'serial', '?')}`, [value]);

/**
 * The sales of a product with both serial numbers, without the one that is being edited. With `checkDuplicate` 1 one
 * number is enough when there are none.
 */
export async function Check2IMEISellout(
  serial: string,
  IMEI2: string,
  productId: number,
  sellId?: number | null,
  checkDuplicate = 0,
): Promise<Sale[]> {
  const found = (condition: string) =>
    query<Sale>(
      `SELECT * FROM sellOut WHERE productId = ?3 AND sellId <> ?4 AND (${condition})`,
      valuesOf([serial, IMEI2, productId, sellId ?? 0]),
    );
  const pair = await found('serial = ?1 COLLATE NOCASE AND IMEI2 = ?2 COLLATE NOCASE');
  if (pair.length || checkDuplicate !== 1) return pair;
  return found(`${holds('serial', '?1')} OR ${holds('IMEI2', '?2')}`);
}
