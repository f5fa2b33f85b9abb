import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { listIn, recordIn } from '../format/read';
import { checkNetwork, isNetworkConnection, noNetwork } from '../network/network';
import { holding } from '../view/unsaved';
import { type ApiReply, isAccepted, statusOf, textOf, type UploadReply } from './reply';
import { type AnyReply, type Endpoint, type RequestParts, replyIn, request, send } from './request';

type Reply = Partial<ApiReply & UploadReply> | null;

/**
 * The rows of a reply, for `ask`. A missing list is empty if the status is 200, otherwise undefined: that is an error
 * of the server.
 */
export const rowsOf = <Row>(reply: Partial<ApiReply>) =>
  listIn<Row>(reply.data ?? (statusOf(reply) === 200 ? [] : undefined));

/** What became of something sent. */
export interface Answer {
  isAccepted: boolean;
  /** No answer came: the server may have it all the same. */
  isLost: boolean;
  /** For the user. */
  text: string;
}

const from = (address: string, more?: Partial<Endpoint<Reply>>): Endpoint<Reply> => ({
  address,
  patience: 60_000,
  failure: null,
  ...more,
});

export const get = (address: string) => from(address, { patience: 30_000 });
export const post = (address: string) => from(address, { method: 'POST' });
export const postTwice = (address: string) => from(address, { method: 'POST', twice: true });

const silence = async () => ((await checkNetwork()) ? WARNING_CONNECT_SERVER : noNetwork);

/**
 * Returns what the server has. If it does not answer, refuses or returns something else, throws an error with a text
 * for the user, so a list is empty only when the server says so.
 */
export async function ask<Data>(
  of: Endpoint<Reply>,
  parts: RequestParts,
  read: (reply: NonNullable<Reply>) => Data | undefined,
): Promise<Data> {
  const reply = await request(of, parts);
  const status = statusOf(reply);
  const data = reply && [0, 200].includes(status) ? read(reply) : undefined;
  // The text of a success is no reason for a failure.
  if (data === undefined) throw new Error((status !== 200 && textOf(reply)) || (await silence()));
  return data;
}

/** An order is answered with a list, whose first record has the result. */
const recordOf = (reply: unknown) => listIn(reply)?.[0] ?? reply;

/** Which replies without a status count as accepted, unless HTTP reports a failure. */
const takes = { text: (reply: unknown) => !!textOf(reply), list: Array.isArray, any: () => true };

/** Whether a request was accepted, refused or lost. `http` is the status of the response, 0 when none came. */
function verdictOf({ accepted, unnamed }: Pick<Endpoint<never>, 'accepted' | 'unnamed'>, http: number, reply: unknown) {
  const record = recordOf(reply);
  if (isAccepted({ accepted }, record)) return 'accepted';
  const { statusId, status }: Partial<ApiReply & UploadReply> = recordIn(record) ?? {};
  const named = statusId ?? status;
  if (reply && http < 300 && !Number(named) && unnamed && takes[unnamed](reply)) return 'accepted';
  if (http >= 400 && http < 500) return 'refused';
  if (named !== undefined && named !== null && Number(named) < 500) return 'refused';
  // A gateway that has timed out gives no reason, and the server may still be working.
  return Number(named ?? http) >= 500 && textOf(record) ? 'refused' : 'lost';
}

export interface Delivery<Reply> extends Answer {
  reply: Reply;
}

/** Sends something and returns what became of it. Meanwhile the application does not restart by itself. */
export const deliver = <Reply extends AnyReply>(of: Endpoint<Reply>, parts?: RequestParts): Promise<Delivery<Reply>> =>
  holding(carry(of, parts));

async function carry<Reply extends AnyReply>(of: Endpoint<Reply>, parts?: RequestParts): Promise<Delivery<Reply>> {
  const wasConnected = await isNetworkConnection();
  let http = 0;
  let answer: Reply | undefined;
  const reply = await send(of, parts, async (response) => {
    http = response.status;
    answer = await replyIn(of, response);
    return answer;
  });
  // The endpoint's own `failure` did not come from the server.
  const verdict = verdictOf(of, http, reply === answer ? reply : undefined);
  const hasLeft = http > 0 || wasConnected;
  return {
    isAccepted: verdict === 'accepted',
    isLost: verdict === 'lost' && hasLeft,
    text: textOf(recordOf(reply)) || (verdict === 'lost' || !reply ? WARNING_CONNECT_SERVER : ''),
    reply,
  };
}

export const tell = (of: Endpoint<Reply>, parts: RequestParts): Promise<Answer> => deliver(of, parts);

/** Like `tell`, for requests where a text without a status means accepted. */
export const tellByText = (of: Endpoint<Reply>, parts: RequestParts) => tell({ ...of, unnamed: 'text' }, parts);
