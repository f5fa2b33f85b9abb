import { replaceTable } from '../database';
import { getHistoryDisplayByShop } from '../display/history';
import { historyDisplay } from '../tables';
import type { Report } from './masterData';

/** Replaces the history of a store's display. After a failure the old one stays. */
export async function downloadDataByShop(shopId: number, report: Report) {
  const rows = await getHistoryDisplayByShop(shopId);
  const replaced = rows && !('err' in (await replaceTable(historyDisplay, rows, { shopId })));
  if (replaced) await report('Đã đồng bộ dữ liệu', true);
  else await report('Lỗi khi đồng bộ dữ liệu', false);
}
