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

/** The visit's unsent sales: a list in `res`, or the error in `err`. */
export const SellOutUpload = ({ workId }: Visit) =>
  QueryStringSql<Sale>(
    'SELECT * FROM sellOut WHERE workId = ? AND upload IS NOT 1 ORDER BY sellId',
    valuesOf([workId]),
  );

/** A condition on `sellOut`, and its values. */
type Alike = [condition: string, values: SqlValue[]];

/**
 * Selects the unsent sales to which a new one can be added. If the new one has no customer or phone, theirs can be
 * anything.
 */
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
 * Adds the quantity of a new sale to the sales that match `takers`, or inserts it if no sale matches the condition. The
 * photos of its invoice move to the sale that takes the quantity. `more` is run in the same write.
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
 * Saves a new sale. If there is an unsent sale like it, the oldest one takes its quantity, but keeps its own price and
 * note. `closed` sales take nothing. Returns whether that succeeded; if not, the user is told.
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

/** Corrects a sale. Returns whether the change was saved. */
export const correctSale = (sellId: number, sale: NewSale) => changeRows(sellOut, { sellId }, sale);

/** Deletes a sale, unless it is sent. */
export const deleteSale = ({ sellId }: Pick<Sale, 'sellId'>) =>
  kept(write(sellOut, () => [{ sql: 'DELETE FROM sellOut WHERE sellId = ? AND upload IS NOT 1', params: [sellId] }]));

type Done = (answer: { statusId: 200; messeger: string }) => unknown;

export const SELLOUTContext = {
  /** Saves that nothing was sold in a visit, unless it has a sale. `done` is called if the write did not fail. */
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

/** SQL: the column has this serial number, in small or capital letters. An empty one matches nothing. */
const holds = (column: 'serial' | 'IMEI2', parameter: string) =>
  `${column} = ${parameter} COLLATE NOCASE AND ${entered(column)}`;

/** The sales of all visits with this serial number. */
export const CheckIMEISellout = (value: string, kind?: string) =>
  query<Sale>(`SELECT * FROM sellOut WHERE ${holds(kind === 'IMEI2' ? 'IMEI2' : 'serial', '?')}`, [value]);

/**
 * The sales of a product with both serial numbers, except the sale `sellId`. If there are none and `checkDuplicate` is
 * 1, returns those with one of the numbers.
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
