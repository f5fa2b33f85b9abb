import type { WorkInfo } from '@/core/state/types';
import { QueryStringSql, query } from '../database';
import { valuesOf } from '../database/rows';
import type { Row, sellOut } from '../tables';
import { entered } from '../visitRows/entered';

/** What was sold to a customer in a visit. */
export type Sale = Row<typeof sellOut>;

/** The visit's sales that are not sent: a list in `res`, or why the database does not tell them. */
export const SellOutUpload = ({ workId }: Partial<WorkInfo>) =>
  QueryStringSql<Sale>(
    'SELECT * FROM sellOut WHERE workId = ? AND upload IS NOT 1 ORDER BY sellId',
    valuesOf([workId]),
  );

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
