import type { Employee } from '../src/core/session/record.ts';
import { serverAddresses } from '../src/editions/config/addresses.ts';
import type { PushMessage } from '../src/platform/push/types.ts';
import type { World } from './data/world.ts';
import type { State } from './state.ts';

/** Paths of the endpoints that an edition may place elsewhere. */
export const paths = serverAddresses('');

/** What is known about a request when it is answered. */
export interface Call<Body = unknown> {
  /** A parameter of the request, "" when it is missing. */
  header: (name: string) => string;
  body: Body;
  /** The signed-in user; an empty record if the request needs no token. */
  employee: Employee;
  /** The address under which the caller reaches the server, with the closing "/". */
  base: string;
  state: State;
  world: World;
  /** Sends a push message to the open pages, or to those of an employee. */
  push: (message: PushMessage, employeeId?: number) => void;
}

/** Returns the edition of the caller. Each edition has its own server, and this one stands for all of them. */
export const editionOf = ({ header }: Pick<Call, 'header'>) =>
  /\/\/([a-z]+)-\d+\.localhost/.exec(header('Origin'))?.[1] ?? process.env.EXPO_PUBLIC_EDITION ?? 'demo';

type Answer<Body> = (call: Call<Body>) => object | string | undefined;

export interface FieldRequest {
  method: 'GET' | 'POST';
  path: string;
  /**
   * How the body is encoded: as JSON, as a JSON text in JSON, or as a plain text in JSON. By default, no body is read.
   */
  encoded?: 'once' | 'twice' | 'text';
  /** Needs no session token. */
  open?: true;
  /** Returns a record, a list or a JSON text; undefined for HTTP 204. */
  answer: Answer<never>;
}

export const get = (path: string, answer: Answer<unknown>): FieldRequest => ({ method: 'GET', path, answer });

export const post = <Body>(path: string, encoded: FieldRequest['encoded'], answer: Answer<Body>): FieldRequest => ({
  method: 'POST',
  path,
  encoded,
  answer,
});

/** Lets a request through without a session token. */
export const open = (request: FieldRequest): FieldRequest => ({ ...request, open: true });

/** A request that the server refuses, with the reason for whoever sent it. */
export class Refusal extends Error {
  code: number;
  constructor(code: number, reason: string) {
    super(reason);
    this.code = code;
  }
}

/** Returns a reply with both spellings of its members, because some callers read one and some the other. */
export const reply = (code: number, text: string) => ({ statusId: code, messager: text, status: code, messeger: text });

export const found = (data: unknown) => ({ statusId: 200, messager: 'Thành công', data });

export function decodeBody(text: string, encoded: NonNullable<FieldRequest['encoded']>): unknown {
  let body = parse(text, 'The body');
  if (encoded !== 'once') {
    if (typeof body !== 'string') throw new Refusal(400, 'The body must be a text in JSON; encode it once more.');
    if (encoded === 'text') return body;
    body = parse(body, 'The text in the body');
  }
  if (typeof body === 'string') throw new Refusal(400, 'The body is encoded as JSON too often.');
  if (typeof body !== 'object' || !body) throw new Refusal(400, 'The body must be a record or a list.');
  return body;
}

/** Returns a list that is a JSON text inside a body. */
export function listIn<Item>(body: object, member: string): Item[] {
  const text = (body as Record<string, unknown>)[member];
  if (typeof text !== 'string') throw new Refusal(400, `"${member}" must be a JSON text.`);
  const value = parse(text, `"${member}"`);
  return (Array.isArray(value) ? value : [value]) as Item[];
}

function parse(text: string, what: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, `${what} is not JSON.`);
  }
}
