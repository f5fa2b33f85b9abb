import { URLDEFAULT, WARNING_CONNECT_SERVER } from '@/editions/config';
import { headerText } from '@/platform/headerText';
import { longText, type SqlValue } from '@/platform/sqlite';
import { jsonIn } from '../format/read';
import { GetToken, signedIn } from '../session/record';
import { cleanURL } from './addresses';
import { isOwnAddress } from './hosts';
import { statusOf, textOf } from './reply';

/** One request of the field server, as data. */
export interface Endpoint<Reply> {
  method?: 'GET' | 'POST';
  /** A path under the base address, or a full address. */
  address: string;
  /** False: the request goes without the session token. */
  authorised?: false;
  /** The JSON text of the body is encoded as JSON once more. */
  twice?: true;
  /** Status codes that mean accepted; 200 unless set. */
  accepted?: readonly number[];
  /** What else accepts, though it names no status: a text for the user, a list, or any answer but a web page. */
  unnamed?: 'text' | 'list' | 'any';
  /** Milliseconds after which it counts as failed; ten minutes unless set: a phone that loses its network waits for ever. */
  patience?: number;
  /** What a request that fails on its way answers. */
  failure: Reply | ((error: Error) => Reply);
}

export interface RequestParts {
  /** The request's parameters; a missing value is left out. */
  headers?: Record<string, string | number | null | undefined>;
  /** A text is sent as it is, anything else as JSON. */
  body?: unknown;
}

/** A record of unread members. An endpoint that answers a bare list is one of `object`, for `listIn`. */
export type AnyReply = (object & { map?: never; call?: never }) | null | undefined;

/** Some servers refuse an old token without a word, or with one of their framework's: as a lost connection it would be tried for ever. */
const sessionOver = {
  statusId: 401,
  messager: 'Phiên làm việc đã hết hạn. Vui lòng chọn "Đăng xuất" trong menu rồi đăng nhập lại',
};

/** Sends a request and answers the server's JSON reply, or the endpoint's failure. Never throws. */
export const request = <Reply extends AnyReply>(endpoint: Endpoint<Reply>, parts?: RequestParts) =>
  send(endpoint, parts, (response) => replyIn(endpoint, response));

export async function replyIn<Reply extends AnyReply>(endpoint: Endpoint<Reply>, response: Response): Promise<Reply> {
  const text = await response.text();
  const reply = jsonIn(text);
  const isUnknown = response.status === 401 && endpoint.authorised !== false;
  if (isUnknown && !statusOf(reply) && !textOf(reply)) return sessionOver as object as Reply;
  const isTaken = endpoint.unnamed === 'any' && response.ok && !text.trimStart().startsWith('<');
  return (reply ?? (isTaken ? {} : noReply())) as Reply;
}

/** The same for a reply so long that only the database is to read it. */
export const requestLongText = (endpoint: Endpoint<SqlValue>, parts?: RequestParts) => send(endpoint, parts, longText);

/** The same with a reader of the response's own. */
export async function send<Reply>(
  endpoint: Endpoint<Reply>,
  parts: RequestParts = {},
  read: (response: Response) => Promise<Reply | null>,
): Promise<Reply> {
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), endpoint.patience ?? 600_000);
  try {
    const address = fullAddress(endpoint.address);
    const employee = await signedIn();
    const response = await fetch(address, {
      method: endpoint.method ?? 'GET',
      headers: await headersOf(endpoint, address, parts.headers),
      body: parts.body === undefined ? undefined : bodyText(parts.body, endpoint.twice),
      signal: stop.signal,
    });
    const reply = await read(response);
    if (reply === null) throw new Error('no reply: empty');
    // A late reply marks and stores things: not in the database of who signed in meanwhile.
    if (endpoint.authorised !== false && employee !== (await signedIn()))
      throw new Error('no reply: the session has ended');
    return reply;
  } catch (error) {
    console.log(`${endpoint.address}: ${error}`);
    const { failure } = endpoint;
    return failure instanceof Function ? failure(readable(error as Error)) : failure;
  } finally {
    clearTimeout(timer);
  }
}

/** The record or the list that a response holds; anything else counts as no reply. */
export async function jsonReply<Reply>(response: Response): Promise<Reply> {
  return (jsonIn(await response.text()) ?? noReply()) as Reply;
}

function noReply(): never {
  throw new Error('no reply: neither a record nor a list');
}

/** How phones, browsers and the lines above begin to say that nothing answered. */
const noAnswer = /^(fetch failed|Failed to fetch|Load failed|NetworkError|Network request (failed|timed out)|no reply)/;

/** Many screens show the text of an error. What has a code comes from the phone, as of a session that it keeps locked. */
function readable(error: Error & { code?: unknown }): Error {
  if (!noAnswer.test(error.message) && error.name !== 'AbortError' && error.code === undefined) return error;
  return Object.assign(new Error(WARNING_CONNECT_SERVER), { name: '' });
}

function fullAddress(address: string): string {
  const full = cleanURL(/^https?:/.test(address) ? address : URLDEFAULT + address);
  if (!full) throw new Error('no address of the web');
  return full;
}

async function headersOf(endpoint: Endpoint<unknown>, address: string, parameters: RequestParts['headers'] = {}) {
  const headers: Record<string, string> = { Accept: 'application/json', 'Content-Type': 'application/json' };
  for (const [name, value] of Object.entries(parameters)) {
    // A line break would begin a header of its own on Android.
    if (value !== undefined && value !== null) headers[name] = headerText(String(value).replaceAll(/[\r\n]+/g, ' '));
  }
  if (endpoint.authorised !== false) {
    if (!isOwnAddress(address)) throw new Error('the session token goes to the field service only');
    headers.Authorization = await GetToken();
  }
  return headers;
}

function bodyText(body: unknown, twice?: boolean) {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  return twice ? JSON.stringify(text) : text;
}
