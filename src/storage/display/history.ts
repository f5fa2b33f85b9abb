import { listIn } from '@/core/format/read';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { WorkInfo } from '@/core/state/types';
import { QueryStringSql, query } from '../database';
import { valuesOf } from '../database/rows';
import type { historyDisplay, Row } from '../tables';
import { kept } from '../visitRows/saveValue';

// What a store last displayed, as the server knows it.

export type DisplayHistoryRow = Row<typeof historyDisplay>;

const byShop: Endpoint<ApiReply> = {
  address: 'display/historybyshop',
  patience: 15_000,
  failure: { statusId: 0 },
};

/** The store's last display values from the server, which may leave out an empty list; nothing when it does not tell. */
export async function getHistoryDisplayByShop(shopId: number) {
  const reply = await request(byShop, { headers: { shopId } });
  return statusOf(reply) === 200 ? listIn<DisplayHistoryRow>(reply.data ?? []) : undefined;
}

export const deleteHistoryDisplayByShop = (shopId: number) =>
  kept(QueryStringSql('DELETE FROM historyDisplay WHERE shopId = ?', [shopId]));

export const getDataHistoryDisplayByShop = (shopId: number | null | undefined) =>
  query<DisplayHistoryRow>('SELECT * FROM historyDisplay WHERE shopId = ? ORDER BY rowid', valuesOf([shopId]));

export const getDisplayHistory = ({ shopId }: Partial<WorkInfo>) => getDataHistoryDisplayByShop(shopId);

/** Puts the last display in the place of what a visit has. A store without any history changes nothing. */
export const updateDisplayByHistory = ({ workId, shopId }: Partial<WorkInfo>) =>
  kept(
    QueryStringSql(
      `UPDATE display SET quanity = hDisplay, price = hPrice,
         upload = IIF(upload = 1 AND NOT (quanity IS hDisplay AND price IS hPrice), 0, upload)
       FROM (SELECT displayId AS place, hDisplay, hPrice FROM display AS mine
         LEFT JOIN historyDisplay AS last ON last.productId = mine.productId AND last.shopId = ?2 WHERE workId = ?1)
       WHERE displayId = place AND EXISTS (SELECT 1 FROM historyDisplay WHERE shopId = ?2)`,
      valuesOf([workId, shopId]),
    ),
  );
