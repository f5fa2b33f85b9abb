import { serve } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import type { Employee } from '../src/core/session/record.ts';
import { families } from './families/index.ts';
import { employeeOfToken } from './families/session.ts';
import { decodeBody, type FieldRequest, Refusal, reply } from './request.ts';
import { openState, type State } from './state.ts';

export interface FieldServerOptions {
  /** 0 takes a free one. */
  port: number;
  /** Keeps what arrives over a restart; in memory unless set. */
  file?: string;
}

export interface FieldServer {
  port: number;
  url: string;
  /** Centre of the demonstration city. */
  centre: { latitude: number; longitude: number };
  close: () => Promise<void>;
}

export async function startFieldServer({ port, file }: FieldServerOptions): Promise<FieldServer> {
  const state = openState(file);
  const app = new Hono();
  app.use(cors({ origin: (origin) => (isLocal(origin) ? origin : null), maxAge: 600 }));
  for (const request of families) {
    app.on(request.method, `/${request.path}`, async (context) =>
      context.json((await answer(request, context, state)) as object),
    );
  }
  app.notFound((context) => context.json(reply(404, `Unknown: ${context.req.method} ${context.req.path}`), 404));
  app.onError((error, context) => {
    const code = error instanceof Refusal ? error.code : 500;
    return context.json(reply(code, error.message), code as 400);
  });

  const { server, port: own } = await listen(app, port);
  return {
    port: own,
    url: `http://localhost:${own}/`,
    centre: { latitude: 10.7769, longitude: 106.7009 },
    close: () =>
      new Promise((resolve) => {
        server.close(() => {
          state.close();
          resolve();
        });
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}

function listen(app: Hono, port: number) {
  return new Promise<{ server: ReturnType<typeof serve>; port: number }>((resolve, reject) => {
    const server = serve({ fetch: app.fetch, port }, (info) => resolve({ server, port: info.port }));
    server.on('error', reject);
  });
}

const isLocal = (origin: string) =>
  URL.canParse(origin) && /^(localhost|127\.0\.0\.1|.+\.localhost)$/.test(new URL(origin).hostname);

async function answer(request: FieldRequest, context: Context, state: State) {
  // Header values arrive one character a byte; what the application sends is UTF-8.
  const header = (name: string) => Buffer.from(context.req.header(name) ?? '', 'latin1').toString();
  const employee = request.open ? ({} as Employee) : employeeOfToken(state, bearer(header('Authorization')));
  if (!employee) throw new Refusal(401, 'Phiên làm việc đã hết hạn, vui lòng đăng nhập lại');
  const body = request.encoded && decodeBody(await context.req.text(), request.encoded);
  return request.answer({ header, body: body as never, employee, state });
}

function bearer(authorization: string) {
  const [, token] = /^Bearer (\S+)$/.exec(authorization) ?? [];
  if (!token) throw new Refusal(401, 'The header "Authorization" must be "Bearer " and the session token.');
  return token;
}
