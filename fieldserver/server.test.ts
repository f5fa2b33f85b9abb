/*
 * Checks the server from outside: each test gets a fresh one on a free port, with its database in
 * memory, and talks to it over HTTP. The setup signs in and leaves the session in `token`, which
 * `ask` sends unless a test passes another header. Because nothing outlives a test, the expected
 * lists of requests and files can be exact. The methods of `server` read or change its state
 * without a request.
 */
import { request } from 'node:http';
import { text } from 'node:stream/consumers';
import { dayNumber } from './clock.ts';
import { menusOf } from './data/menus.ts';
import { makeWorld } from './data/world.ts';
import { type FieldServer, startFieldServer } from './server.ts';

let server: FieldServer;
let token: string;
// The sign-in must wait for the start, since `ask` reads `server.url`. It can't depend on a
// session: before the first one, the header reads "Bearer undefined".
beforeEach(async () => {
  server = await startFieldServer({ port: 0 });
  ({ token } = await send('users/login', { username: 'promoter', password: 'quellora1' }));
});
afterEach(() => server.close());

/** Node's own client, since tests of the application replace `fetch`. */
function ask(path: string, body?: string, authorization = `Bearer ${token}`) {
  return new Promise<ReturnType<typeof JSON.parse>>((resolve, reject) => {
    // An empty text still makes a POST, as for signing out; only a missing body makes a GET.
    const method = body === undefined ? 'GET' : 'POST';
    const sent = request(server.url + path, { method, headers: { authorization } }, (response) => {
      text(response).then((answer) => resolve(JSON.parse(answer)), reject);
    });
    sent.on('error', reject).end(body);
  });
}
const send = (path: string, body: unknown) => ask(path, JSON.stringify(body));
/**
 * For requests whose body is a JSON text in JSON: `{"a":1}` goes out as `"{\"a\":1}"`.
 */
const sendTwice = (path: string, body: unknown) => send(path, JSON.stringify(body));

const report = { shopId: 1001, reportId: 201, reportDate: 20270102, jsonData: '[{"count":2}]', jsonPhoto: '[]' };

test.each(['', 'Bearer ', 'Bearer wrong', 'wrong'])('the token "%s" is refused in both spellings', async (value) => {
  expect(await ask('download/masterdata', undefined, value)).toMatchObject({ statusId: 401, status: 401 });
});

test('a token ends with its session', async () => {
  expect(await ask('users/logout', '')).toMatchObject({ statusId: 200 });
  expect(await ask('download/tasklist')).toMatchObject({ statusId: 401 });
});

// The first body is encoded once too often, the third once too seldom. The others have a list
// instead of a JSON text, a name that leads out of its folder, and data with a prefix.
test.each([
  ['upload/uploadraw', JSON.stringify(report)],
  ['upload/uploadraw', { ...report, jsonData: [{ count: 2 }] }],
  ['download/reportbyshop', { shopId: 1001, reportId: 201 }],
  ['upload/photos', { PhotoName: '../a.jpg', PhotoDate: 20270102, PhotoData: 'aGVsbG8=' }],
  ['upload/photos', { PhotoName: 'a.jpg', PhotoDate: 20270102, PhotoData: 'data:image/jpeg;base64,aGVsbG8=' }],
])('"%s" refuses a body that is encoded or filled in wrongly', async (path, body) => {
  expect(await send(path, body)).toMatchObject({ statusId: 400, messager: expect.stringMatching(/\w+/) });
  // A refused request is logged but stores no file. The path leaves out the sign-in.
  expect([server.photos(), server.received(path)]).toEqual([[], [expect.objectContaining({ status: 400 })]]);
});

test('a report is read back, and its task stays done until a manager asks for it again', async () => {
  const { data } = await ask('download/tasklist');
  // Tasks are kept by store and day, so the report must have the server's day to count.
  const today = data[0].reportDate;
  const taskDone = async () => (await ask('download/tasklist')).data[0].taskDone;
  await send('upload/uploadraw', { ...report, reportDate: today });
  expect(await taskDone()).toBe(1);
  const sent = await sendTwice('download/reportbyshop', { shopId: 1001, reportId: 201 });
  expect(sent.data[0]).toMatchObject({ jsonData: report.jsonData, isUploaded: 1 });
  server.push({ data: { type: 'REQUEST', shopId: '1001', reportId: '201' } });
  expect(await taskDone()).toBe(0);
});

test.each([
  ['display/upload', { ShopId: 1001, Details: '[]', Photos: '[]' }, 416],
  ['display/upload', { ShopId: 1001, Details: '[]', Photos: '[{"reportId":414}]' }, 414],
  ['sellin/upload', { ShopId: 1001, Details: '[]' }, 215],
  ['upload/corvaneform', { shopId: 1001, corvaneData: '[]' }, 236],
])('"%s" with %j finishes report %i, and check-out asks for the due ones only', async (path, body, reportId) => {
  await send(path, { ...body, WorkDate: dayNumber() });
  const tasks: Record<'shopId' | 'reportId' | 'taskDone', number>[] = (await ask('download/tasklist')).data;
  const ofStore = tasks.filter(({ shopId }) => shopId === 1001);
  const withState = (state: number) =>
    ofStore.filter(({ taskDone }) => taskDone === state).map(({ reportId }) => reportId);
  // The finished report isn't due, so it had no state before and is the only one with 1; the due
  // ones stay at 0.
  expect([withState(0), withState(1)]).toEqual([[201, 202, 203], [reportId]]);
  // The application can mark a report as done only if it has a row.
  expect(ofStore).toContainEqual({ shopId: 1001, reportId: 204 });
});

test('requests fail as often as set, and change nothing', async () => {
  // The prefix covers `upload/uploadraw` too, and its single failure is used up before the next
  // one is set.
  server.fail('upload', 'offline', 1);
  await expect(send('upload/uploadraw', report)).rejects.toThrow();
  server.fail('upload/uploadraw', 'refuse', 1);
  expect(await send('upload/uploadraw', report)).toMatchObject({ statusId: 400 });
  expect((await sendTwice('download/reportbyshop', { ...report, workDate: 20270102 })).data[0].isUploaded).toBe(0);
  expect(await send('upload/uploadraw', report)).toMatchObject({ statusId: 200 });
});

test('the log holds no secrets', () => {
  const log = JSON.stringify(server.received());
  // Without this line, an empty log would pass as well.
  expect(log).toContain('promoter');
  expect(log).not.toContain('quellora1');
  expect(log).not.toContain(token);
});

test('a seed makes the same world again, another one does not', () => {
  expect(makeWorld(7)).toEqual({ ...makeWorld(7), storesOf: expect.any(Function) });
  expect(makeWorld(7).stores).not.toEqual(makeWorld(8).stores);
});

// The origins are functions because the table is built before `beforeEach` has set `server`.
test.each([
  ['its own page', () => new URL(server.url).origin, 303],
  ['any other page', () => 'https://elsewhere.example', 403],
])('the buttons of the overview work only on that page: pressed from %s', async (_, origin, status) => {
  const headers = { origin: origin(), 'content-type': 'application/x-www-form-urlencoded' };
  const answered = await new Promise((resolve, reject) => {
    const sent = request(`${server.url}demo/forget`, { method: 'POST', headers }, (response) => {
      // The body isn't needed, but unread it would hold up the connection.
      response.resume();
      resolve(response.statusCode);
    });
    sent.on('error', reject).end();
  });
  expect(answered).toBe(status);
});

test('every menu item has an id of its own', () => {
  const ids = menusOf('SUP', '').map(({ id }) => id);
  // `indexOf` gives the first position, so what remains are the repetitions: [4, 7, 4] leaves [4].
  expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([]);
});
