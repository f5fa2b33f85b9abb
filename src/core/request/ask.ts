import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { listIn } from '../format/read';
import { checkNetwork, noNetwork } from '../network/network';
import { type ApiReply, statusOf, textOf, type UploadReply } from './reply';
import { type Endpoint, type RequestParts, request } from './request';

type Reply = Partial<ApiReply & UploadReply> | null;

/**
 * The rows of a reply, for `ask`. An accepted one may leave an empty list out; without a status a missing list is a
 * fault of the server's, not an answer.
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
 * What the server has. Throws what the user is told when it does not answer, refuses, or answers something else: a list
 * is empty only when the server says so.
 */
export async function ask<Data>(
  of: Endpoint<Reply>,
  parts: RequestParts,
  read: (reply: NonNullable<Reply>) => Data | undefined,
): Promise<Data> {
  const reply = await request(of, parts);
  const status = statusOf(reply);
  const data = reply && [0, 200].includes(status) ? read(reply) : undefined;
  // What goes with a success is no reason.
  if (data === undefined) throw new Error((status !== 200 && textOf(reply)) || (await silence()));
  return data;
}

export const answerOf = (reply: Reply): Answer =>
  reply
    ? { isAccepted: statusOf(reply) === 200, isLost: false, text: textOf(reply) }
    : { isAccepted: false, isLost: true, text: WARNING_CONNECT_SERVER };

export const tell = async (of: Endpoint<Reply>, parts: RequestParts) => answerOf(await request(of, parts));

/** The same of requests that may answer a text without any status, which accepts. */
export async function tellByText(of: Endpoint<Reply>, parts: RequestParts): Promise<Answer> {
  const reply = await request(of, parts);
  const hasTextOnly = !!textOf(reply) && statusOf(reply) === 0;
  return hasTextOnly ? { isAccepted: true, isLost: false, text: textOf(reply) } : answerOf(reply);
}
