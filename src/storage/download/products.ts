/*
 * Replaces the product table with the server's list and reports the outcome to the caller. The
 * reply passes through a temporary table, and the old products go only once rows have been counted
 * there.
 */
import { checkNetwork } from '@/core/network/network';
import { requestLongText } from '@/core/request/request';
import { URL_DOWNLOAD_PRODUCT } from '@/editions/config';
import { Store, UpGradeDB } from '../database';
import { products } from '../tables';
import type { Report } from './masterData';
import { unpack } from './unpack';

/** Replaces the products with the server's. */
export async function productReload(report: Report) {
  if (!(await checkNetwork())) return report('Lỗi kết nối mạng', false);
  const replaced = await replaceProducts().catch((error) => console.log(`products: ${error}`));
  if (replaced) await report('Đã đồng bộ dữ liệu sản phẩm', true);
  else await report('Lỗi đồng bộ dữ liệu sản phẩm', false);
}

async function replaceProducts(): Promise<boolean> {
  // The same handle must unpack and write, because a temporary table exists only on its own
  // connection.
  const database = await Store();
  await UpGradeDB();
  const reply = await requestLongText({ address: URL_DOWNLOAD_PRODUCT, failure: null });
  if (!reply) return false;
  const replies = await unpack(database, [{ reply }]);
  try {
    // A refusal or an empty list must not leave the phone without products.
    if (!replies.count('data')) return false;
    await database.write(replies.replacing(products, 'data'));
    return true;
  } finally {
    // Runs after a refusal or a failed write too, so no temporary table is left behind.
    await replies.discard();
  }
}
