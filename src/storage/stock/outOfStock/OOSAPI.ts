/*
 * Asks the server for the warehouses of a store and for summaries of out-of-stock products. Both
 * calls go through `ask`, which turns a reply into rows or an error text and hands that to the
 * caller's callback.
 */
import { listIn } from '@/core/format/read';
import { type ApiReply, statusOf, textOf } from '@/core/request/reply';
import { type Endpoint, type RequestParts, request } from '@/core/request/request';

/** A warehouse that serves a store. */
export interface OOSWarehouse {
  wareType: string | null;
  wareHouseName: string | null;
  wareHouseCode: string | null;
}

/** What a summary of the out-of-stock products lists: dealers, the legend of the colours, products or stores. */
export type SummaryKind = 'DEALER' | 'DESCRIPTION' | 'PRODUCT' | 'SHOP';

/**
 * `error` is null after success, even when `rows` is empty, so it tells "nothing found" from
 * "failed".
 */
type OnRows<Item> = (rows: Item[], error: string | null) => unknown;

/**
 * Gives a failed request the shape of a reply, so `ask` needs no separate branch for it.
 */
const failure = (error: Error): ApiReply => ({ statusId: 0, messager: error.message });
const warehouses: Endpoint<ApiReply> = { address: 'oos/warehouse', failure };
const summaries: Endpoint<ApiReply> = { method: 'POST', address: 'oos/summary', twice: true, failure };

async function ask<Item>(endpoint: Endpoint<ApiReply>, parts: RequestParts, told: OnRows<Item>): Promise<void> {
  const reply = await request(endpoint, parts);
  // A reply of 200 without a list still counts as success and gives [].
  if (statusOf(reply) === 200) await told(listIn<Item>(reply.data) ?? [], null);
  else await told([], `Lỗi: ${textOf(reply)}`);
}

export const OOSAPI = {
  GetListWareType: (shopId: number, reportId: number, told: OnRows<OOSWarehouse>) =>
    ask(warehouses, { headers: { shopId, reportId } }, told),
  // The kind of summary travels as a header and the filter as the body. `Item` is the caller's
  // claim about the rows; nothing here checks it.
  GetListSummary: <Item = object>(typeSummary: SummaryKind, filter: object, told: OnRows<Item>) =>
    ask(summaries, { headers: { typeSummary }, body: filter }, told),
};
