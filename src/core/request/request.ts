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
  /** False: the request is sent without the session token. */
  authorised?: false;
  /** The JSON text of the body is encoded as JSON once more. */
  twice?: true;
  /** Status codes that mean accepted, by default 200. */
  accepted?: readonly number[];
  /**
   * Which replies without a status also mean accepted: those with a text for the user, lists, or any but a web page.
   */
  unnamed?: 'text' | 'list' | 'any';
  /**
   * Milliseconds after which the request fails, by default ten minutes. A phone that loses its network would wait for
   * ever.
   */
  patience?: number;
  /** The result when no valid reply came. */
  failure: Reply | ((error: Error) => Reply);
}

export interface RequestParts {
  /** The request's parameters; a missing value is left out. */
  headers?: Record<string, string | number | null | undefined>;
  /** A text is sent as it is, anything else as JSON. */
  body?: unknown;
}

/**
 * A record, whose members are not checked yet. An endpoint that returns a list has the type `object`, to be read by
 * `listIn`.
 */
export type AnyReply = (object & { map?: never; call?: never }) | null | undefined;

/**
 * Some servers refuse an old token without a text for the user. That would look like a lost connection, and the request
 * would be sent again and again.
 */
const sessionOver = {
  statusId: 401,
  messager: 'Phiên làm việc đã hết hạn. Vui lòng chọn "Đăng xuất" trong menu rồi đăng nhập lại',
};

/** Sends a request and returns the server's JSON reply, or the endpoint's failure. Never throws. */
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

/** Like `request`, for a reply so long that only the database is to read it. */
export const requestLongText = (endpoint: Endpoint<SqlValue>, parts?: RequestParts) => send(endpoint, parts, longText);

/** Like `request`, with a function that reads the response. */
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
    // A late reply must not be stored in the database of a user who has signed in meanwhile.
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

/** How the error messages of phones, browsers and this file begin when no answer came. */
const noAnswer = /^(fetch failed|Failed to fetch|Load failed|NetworkError|Network request (failed|timed out)|no reply)/;

/**
 * Many screens show the text of an error, so a missing answer gets a text for the user. So does an error with a code:
 * it comes from the phone, for example when it is locked and cannot read the session.
 */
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
  // Phones keep replies by address and may return an old one, even to another employee, because token and parameters
  // are headers. With this condition, which no reply matches, they always ask the server.
  if (endpoint.method !== 'POST') headers['If-None-Match'] = '"none"';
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
