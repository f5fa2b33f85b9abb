import type { Server } from 'node:http';
import { type HttpBindings, serve } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { log, receive } from './answer.ts';
import { centre } from './data/stores.ts';
import { makeWorld } from './data/world.ts';
import { forgetPhones } from './families/employee.ts';
import { requireSurvey } from './families/forms.ts';
import { families } from './families/index.ts';
import { seedOrders, shipMaterials } from './families/materials.ts';
import { addMessage, type NewMessage, seedMessages } from './families/messages.ts';
import { seedSellIn } from './families/sellIn.ts';
import { pagesOf } from './families/session.ts';
import { seedNewStore } from './families/storeAdmin.ts';
import { type Fault, makeFaults } from './faults.ts';
import { addPages } from './pages/index.ts';
import { makePush } from './push.ts';
import { type Call, reply } from './request.ts';
import { openState, type Received, type StoredFile } from './state.ts';
import { reopenTask } from './tasks.ts';

export interface FieldServerOptions {
  /** 0 takes a free port. */
  port: number;
  /** Multiplies stores and products. */
  scale?: number;
  /** Another seed gives other stores and products. */
  seed?: number;
  /** The file of the server's database. By default, it is in memory and lost at the end. */
  file?: string;
}

export interface FieldServer {
  port: number;
  url: string;
  /** Centre of the demonstration city, and the door of the promoter's first store. */
  centre: { latitude: number; longitude: number };
  /** Returns the received requests, the oldest first; with `path`, only those whose path begins with it. */
  received: (path?: string) => Received[];
  /** The files that arrived. */
  photos: () => StoredFile[];
  /**
   * Lets requests fail whose path begins with `path`: `howOften` times, or until a call with null for `how`. A failed
   * request changes nothing on the server, unless it is only slow. An offline one is not in `received`.
   */
  fail: (path: string, how: Fault | null, howOften?: number) => void;
  push: Call['push'];
  /** Adds a message to the employees' list and returns its id. */
  tell: (message: NewMessage) => number;
  /** Requires everybody to answer a survey, and returns its form id. */
  survey: (title: string) => number;
  /** Removes the registration of all phones. Users can register again. */
  forgetPhones: () => void;
  /** Ships the new orders of material. */
  ship: () => void;
  close: () => Promise<void>;
}

export async function startFieldServer({ port, scale, seed, file }: FieldServerOptions): Promise<FieldServer> {
  const state = openState(file);
  seedMessages(state);
  seedOrders(state);
  seedNewStore(state);
  const world = makeWorld(seed, scale);
  seedSellIn(state, world);
  const faults = makeFaults();
  const { send, stream } = makePush();
  const push: Call['push'] = (message, employeeId) => {
    const { type, shopId = '', reportId = '' } = message.data ?? {};
    if (type === 'REQUEST') reopenTask(state, shopId, reportId);
    send(message, employeeId === undefined ? undefined : (token) => pagesOf(state).get(token) === employeeId);
  };
  const field = { state, world, faults, push };

  const app = new Hono<{ Bindings: HttpBindings }>({ getPath });
  app.use(cors({ origin: (origin) => (isLocal(origin) ? origin : null), maxAge: 600 }));
  for (const request of families) {
    app.on(request.method, `/${request.path}`, (context) => receive(request, context, field));
  }
  app.get('/push/stream', stream);
  addPages(app, field);
  app.notFound((context) => {
    const answer = reply(404, `There is no request "${context.req.method} ${context.req.path}".`);
    log(context, state, 404, answer);
    return context.json(answer, 404);
  });
  app.onError((error, context) => {
    if (error instanceof HTTPException) return error.getResponse();
    console.error(error);
    return context.json(reply(500, error.message), 500);
  });

  const { server, port: own } = await listen(app, port);
  return {
    port: own,
    url: `http://localhost:${own}/`,
    centre,
    received: state.received,
    photos: state.files,
    fail: faults.fail,
    push,
    tell: (message) => addMessage(state, message),
    survey: (title) => requireSurvey(state, title),
    forgetPhones: () => forgetPhones(state),
    ship: () => shipMaterials(state),
    close: () =>
      new Promise((resolve) => {
        server.close(() => {
          state.close();
          resolve();
        });
        server.closeAllConnections();
      }),
  };
}

/** Addresses put together from a base and a path may hold two slashes. */
const getPath = (request: Request) => new URL(request.url).pathname.replace(/^\/+/, '/');

const isLocal = (origin: string) =>
  URL.canParse(origin) && /^(localhost|127\.0\.0\.1|.+\.localhost)$/.test(new URL(origin).hostname);

function listen(app: Hono<{ Bindings: HttpBindings }>, port: number) {
  return new Promise<{ server: Server; port: number }>((resolve, reject) => {
    const server = serve({ fetch: app.fetch, port }, (info) => resolve({ server, port: info.port })) as Server;
    server.on('error', reject);
  });
}
