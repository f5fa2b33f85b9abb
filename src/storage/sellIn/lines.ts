import { ToastError } from '@/core/overlay/toasts';
import type { WorkInfo } from '@/core/state/types';
import type { Statement } from '@/platform/sqlite';
import { QueryStringSql, query } from '../database';
import { inserting } from '../database/definitionWrites';
import { columnsOf, valuesOf, write } from '../database/rows';
import { isProduct } from '../queries/productQuery';
import { type Row, sellIn } from '../tables';
import { kept } from '../visitRows/saveValue';

/** A line of an order that a store gives a distributor, as entered in a visit. */
export type SellInRow = Row<typeof sellIn>;

/** A line with the names that the user reads. A line of another brand has no product. */
export type NamedLine = SellInRow &
  Record<'productName' | 'categoryName' | 'dealerName' | 'competitorName', string | null>;

type Visit = Partial<WorkInfo>;

/** The lines of a visit, by distributor. */
export const getDataSellIn = ({ shopId, workDate }: Visit) =>
  query<NamedLine>(
    `SELECT *,
       (SELECT productName FROM products WHERE products.productId = sellIn.productId) AS productName,
       (SELECT categoryName FROM products WHERE products.categoryId = sellIn.categoryId AND ${isProduct}) AS categoryName,
       (SELECT dealerName FROM dealer WHERE dealer.dealerId = sellIn.dealerId) AS dealerName,
       (SELECT competitorName FROM competitor WHERE competitor.competitorId = sellIn.competitorId) AS competitorName
     FROM sellIn WHERE shopId = ? AND workDate = ? ORDER BY dealerId, id`,
    valuesOf([shopId, workDate]),
  );

/** The unsent lines of a visit: a list in `res`, or the error in `err`. */
export const dataUploadSellIn = ({ shopId, workDate }: Visit) =>
  QueryStringSql<SellInRow>(
    'SELECT * FROM sellIn WHERE shopId = ? AND workDate = ? AND isUploaded IS NOT 1',
    valuesOf([shopId, workDate]),
  );

export const SENT_LINE = 'Bạn đã gửi hóa đơn này lên hệ thống, \nKhông thể lại chỉnh sửa!';

/**
 * Saves a line, as a new one if it has no id. A sent line can't be changed. Returns the text for the user, or undefined
 * if the line was not saved; then the user has already been told. `more` is written together with a new line.
 */
export async function saveItemSellIn(
  line: Omit<SellInRow, 'id'> & { id?: number },
  more: readonly Statement[] = [],
): Promise<string | undefined> {
  const { id, shopId, workDate, orderNo, isUploaded, ...entries } = line;
  if (!id)
    return (await kept(write(sellIn, () => [...inserting(sellIn, [line]), ...more]))) ? 'Thêm thành công' : undefined;
  const written = write(sellIn, () => {
    const sets = columnsOf(sellIn, Object.keys(entries)).map((name) => `${name} = ?`);
    const sql = `UPDATE sellIn SET ${sets} WHERE id = ? AND isUploaded IS NOT 1`;
    return [{ sql, params: [...valuesOf(entries), id] }];
  });
  if (!(await kept(written))) return;
  if ((await written).res) return 'Thay đổi thành công';
  ToastError(SENT_LINE);
}

/** Deletes unsent lines. Returns whether that succeeded. If not, the user is told. */
export const deleteItemSellIn = (ids: readonly number[]) => {
  const sql = 'DELETE FROM sellIn WHERE id IN (SELECT value FROM json_each(?)) AND isUploaded IS NOT 1';
  return kept(write(sellIn, () => [{ sql, params: [JSON.stringify(ids)] }]));
};
