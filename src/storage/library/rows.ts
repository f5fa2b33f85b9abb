import { listIn } from '@/core/format/read';
import { type ApiReply, statusOf } from '@/core/request/reply';

/**
 * The rows of a reply. An accepted one may leave an empty list out; without a status a missing list is a fault of the
 * server's, not an answer.
 */
export const rowsOf = <Row>(reply: Partial<ApiReply>) =>
  listIn<Row>(reply.data ?? (statusOf(reply) === 200 ? [] : undefined));
