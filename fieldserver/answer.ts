import { setTimeout as wait } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context } from 'hono';
import type { Employee } from '../src/core/session/record.ts';
import type { World } from './data/world.ts';
import { employeeOfToken } from './families/session.ts';
import type { Fault, makeFaults } from './faults.ts';
import { type Call, decodeBody, type FieldRequest, Refusal, reply } from './request.ts';
import type { State } from './state.ts';

export interface Field {
  state: State;
  world: World;
  faults: ReturnType<typeof makeFaults>;
  push: Call['push'];
}

interface Outcome {
  status: number;
  answer: object | string | undefined;
}

const failures: Record<Exclude<Fault, 'offline' | 'slow'>, Outcome> = {
  error: { status: 500, answer: reply(500, 'Máy chủ gặp lỗi') },
  garbage: { status: 200, answer: '<html><body>Bad gateway</body></html>' },
  refuse: { status: 200, answer: reply(400, 'Máy chủ từ chối yêu cầu') },
};
const slowness = 3_000;

/** Answers a request and logs it. If a failure is set for its path, it fails in that way. */
export async function receive(request: FieldRequest, context: Context<{ Bindings: HttpBindings }>, field: Field) {
  const text = request.encoded ? await context.req.text() : '';
  const how = field.faults.next(request.path);
  const { socket } = context.env.incoming;
  if (how === 'slow') await wait(slowness);
  // The caller has closed the connection meanwhile, so the request counts as not received.
  if (socket.destroyed) return RESPONSE_ALREADY_SENT;
  if (how === 'offline') {
    // Sends a broken reply, because browsers repeat a request by themselves if the connection closes without any reply.
    socket.end('offline\r\n\r\n');
    return RESPONSE_ALREADY_SENT;
  }
  const { status, answer } = how && how !== 'slow' ? failures[how] : outcome(request, context, field, text);
  log(context, field.state, status, answer, text);
  if (!answer) return context.body(null, 204);
  const body = typeof answer === 'string' ? answer : JSON.stringify(answer);
  return context.body(body, status as 200, { 'Content-Type': 'application/json; charset=utf-8' });
}

function outcome(request: FieldRequest, context: Context, { state, world, push }: Field, text: string): Outcome {
  try {
    const header = (name: string) => headerText(context.req.header(name) ?? '');
    const employee = request.open ? ({} as Employee) : signedIn(state, header('Authorization'));
    const body = (request.encoded && decodeBody(text, request.encoded)) as never;
    const base = `${new URL(context.req.url).origin}/`;
    const answer = request.answer({ header, body, employee, base, state, world, push });
    return { status: answer ? 200 : 204, answer };
  } catch (error) {
    const code = error instanceof Refusal ? error.code : 500;
    if (code === 500) console.error(error);
    return { status: code, answer: reply(code, (error as Error).message) };
  }
}

/** Decodes a header: the application sends UTF-8, but Node.js reads it as Latin-1. */
const headerText = (value: string) => Buffer.from(value, 'latin1').toString();

function signedIn(state: State, authorization: string) {
  const [, token] = /^Bearer (\S+)$/.exec(authorization) ?? [];
  if (!token) throw new Refusal(401, 'The header "Authorization" must be "Bearer " and the session token.');
  const employee = employeeOfToken(state, token);
  if (!employee)
    throw new Refusal(401, 'Phiên làm việc đã hết hạn. Vui lòng chọn "Đăng xuất" trong menu rồi đăng nhập lại');
  return employee;
}

const secret = /^(password|oldpass|newpass|token)$/i;
const transport = /^(accept|authorization|connection|content-length|cookie|host|origin|referer|sec-|user-agent)/;
const fileMember = /^(PhotoData|FileData|fileBase64)$/;
const longAnswer = 20_000;

/** Logs a request and its reply, without secrets and the contents of files. */
export function log(context: Context, state: State, status: number, answer: Outcome['answer'], text = '') {
  const hide = (name: string, value: unknown) => {
    if (secret.test(name)) return '•••';
    return fileMember.test(name) ? `${String(value).length} characters` : value;
  };
  const headers = Object.entries(context.req.header()).filter(([name]) => !transport.test(name));
  const shown = typeof answer === 'object' ? JSON.stringify(answer, hide) : (answer ?? '');
  state.log({
    method: context.req.method,
    path: context.req.path.slice(1),
    headers: Object.fromEntries(headers.map(([name, value]) => [name, String(hide(name, headerText(value)))])),
    body: decoded(text, hide),
    time: new Date().toISOString(),
    status,
    answer: shown.length > longAnswer ? `${shown.length} characters` : decoded(shown, hide),
  });
}

/** Returns the value of a JSON text, however often it was encoded, or the text itself if it is not JSON. */
function decoded(text: string, hide: (name: string, value: unknown) => unknown): unknown {
  try {
    const value = JSON.parse(text, hide);
    return typeof value === 'string' ? decoded(value, hide) : value;
  } catch {
    return text;
  }
}
