import { replaceTable } from '../database';
import { getHistoryDisplayByShop } from '../display/history';
import { historyDisplay } from '../tables';
import type { Report } from './masterData';

/** Replaces what the phone knows of a store's last display; without an answer that stays. */
export async function downloadDataByShop(shopId: number, report: Report) {
  const rows = await getHistoryDisplayByShop(shopId);
  const replaced = rows && !('err' in (await replaceTable(historyDisplay, rows, { shopId })));
  if (replaced) await report('Đã đồng bộ dữ liệu', true);
  else await report('Lỗi khi đồng bộ dữ liệu', false);
}
