import type { Employee } from '../src/core/session/record.ts';
import { serverAddresses } from '../src/editions/config/addresses.ts';
import type { State } from './state.ts';

/** Paths of the endpoints that an edition may place elsewhere. */
export const paths = serverAddresses('');

/** What a request's answer is made of. */
export interface Call<Body = unknown> {
  /** A parameter of the request, "" when it is missing. */
  header: (name: string) => string;
  body: Body;
  /** Who is signed in; an empty record where no token is needed. */
  employee: Employee;
  state: State;
}

export interface FieldRequest {
  method: 'GET' | 'POST';
  path: string;
  /** How often the body is encoded as JSON; no body is read unless set. */
  encoded?: 'once' | 'twice';
  /** Needs no session token. */
  open?: true;
  answer: (call: Call<never>) => unknown;
}

/** A request that the server refuses, with the reason for whoever sent it. */
export class Refusal extends Error {
  code: number;
  constructor(code: number, reason: string) {
    super(reason);
    this.code = code;
  }
}

/** Both spellings of a reply, for callers of either kind. */
export const reply = (code: number, text: string) => ({ statusId: code, messager: text, status: code, messeger: text });

export function decodeBody(text: string, encoded: 'once' | 'twice'): unknown {
  const first = parse(text);
  if (encoded === 'once') {
    if (typeof first === 'string') throw new Refusal(400, 'The body is a JSON text in JSON; encode it once.');
    return first;
  }
  if (typeof first !== 'string') throw new Refusal(400, 'The body must be a JSON text, encoded as JSON once more.');
  return parse(first);
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, 'The body is not JSON.');
  }
}
