/*
 * Fetches a store's last display values and deletes those kept in historyDisplay; storing what was
 * fetched is left to the caller.
 */
import { listIn } from '@/core/format/read';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { query } from '../database';
import type { historyDisplay, Row } from '../tables';

export type DisplayHistoryRow = Row<typeof historyDisplay>;

/**
 * A failed request yields status 0, which is not the 200 tested below, so the caller gets
 * undefined and not an empty list.
 */
const byShop: Endpoint<ApiReply> = { address: 'display/historybyshop', failure: { statusId: 0 } };

/** The store's last display values from the server; nothing when it does not tell them. */
export async function getHistoryDisplayByShop(shopId: number) {
  const reply = await request(byShop, { headers: { shopId } });
  return statusOf(reply) === 200 ? listIn<DisplayHistoryRow>(reply.data) : undefined;
}

export async function deleteHistoryDisplayByShop(shopId: number) {
  await query('DELETE FROM historyDisplay WHERE shopId = ?', [shopId]);
}
