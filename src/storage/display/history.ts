import { listIn } from '@/core/format/read';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import type { historyDisplay, Row } from '../tables';

// What a store last displayed, as the server knows it.

type DisplayHistoryRow = Row<typeof historyDisplay>;

const byShop: Endpoint<ApiReply> = {
  address: 'display/historybyshop',
  patience: 15_000,
  failure: { statusId: 0 },
};

/**
 * The store's last display values from the server, which may leave out an empty list. Undefined if the request fails.
 */
export async function getHistoryDisplayByShop(shopId: number) {
  const reply = await request(byShop, { headers: { shopId } });
  return statusOf(reply) === 200 ? listIn<DisplayHistoryRow>(reply.data ?? []) : undefined;
}

export const getDataHistoryDisplayByShop = (shopId: number | null | undefined) =>
  query<DisplayHistoryRow>('SELECT * FROM historyDisplay WHERE shopId = ? ORDER BY rowid', valuesOf([shopId]));
