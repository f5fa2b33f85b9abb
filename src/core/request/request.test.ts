import { keyValue } from '@/platform/keyValue';
import { secrets } from '@/platform/secrets';
import { TOKEN_KEY } from '../session/record';
import { isOwnAddress } from './hosts';
import { isAccepted, statusOf, textOf } from './reply';
import { request } from './request';

const sent = jest.fn();
const log = jest.spyOn(console, 'log').mockReturnValue();

beforeEach(async () => {
  await secrets.set(TOKEN_KEY, 'the-token');
  sent.mockReset().mockImplementation(async () => new Response('{"statusId":200}'));
  globalThis.fetch = sent;
});

test.each([
  ['https://demo.field.quellora.example/x', true],
  ['https://quellora.example/x', true],
  ['http://localhost:4600/x', true],
  ['http://demo.field.quellora.example/x', false],
  ['https://notquellora.example/x', false],
  ['https://quellora.example.evil.example/x', false],
  ['https://quellora.example@evil.example/x', false],
  ['quellora.example', false],
])('%s may get the token: %s', async (address, own) => {
  expect(isOwnAddress(address)).toBe(own);
});

test('the token is sent to no other host, and is not logged', async () => {
  expect(await request({ address: 'https://evil.example/x', failure: null })).toBeNull();
  expect(sent).not.toHaveBeenCalled();
  await request({ address: 'https://evil.example/x', authorised: false, failure: null });
  await request({ address: 'https://quellora.example\\@evil.example/x', failure: null });
  await request({ address: 'download/x', failure: null });
  expect(sent.mock.calls.map(([address, { headers }]) => [address, headers.Authorization])).toEqual([
    ['https://evil.example/x', undefined],
    ['https://quellora.example/@evil.example/x', 'Bearer the-token'],
    ['http://localhost:4600/download/x', 'Bearer the-token'],
  ]);
  expect(JSON.stringify(log.mock.calls)).not.toContain('the-token');
});

test('parameters are sent as headers, Vietnamese letters as UTF-8', async () => {
  await request({ address: 'x', failure: null }, { headers: { name: 'Điện\r\nmáy', shopId: 0, none: null } });
  const [, { headers, method }] = sent.mock.calls[0];
  expect(method).toBe('GET');
  expect(Buffer.from(headers.name, 'latin1').toString()).toBe('Điện máy');
  expect(headers).toMatchObject({ Accept: 'application/json', shopId: '0' });
  expect(headers).not.toHaveProperty('none');
});

test('a GET request is not answered from the replies that a phone keeps', async () => {
  await request({ address: 'x', failure: null });
  await request({ method: 'POST', address: 'x', failure: null });
  expect(sent.mock.calls.map(([, { headers }]) => 'If-None-Match' in headers)).toEqual([true, false]);
});

test.each([
  [{ a: 'Hòa' }, undefined, '{"a":"Hòa"}'],
  ['{"a":1}', undefined, '{"a":1}'],
  [{ a: 1 }, true, '"{\\"a\\":1}"'],
  [undefined, true, undefined],
] as const)('the body %j, twice %s, is sent as %s', async (body, twice, text) => {
  await request({ method: 'POST', address: 'x', twice, failure: null }, { body });
  expect(sent.mock.calls[0][1].body).toBe(text);
});

const answers = (text: string) => async () => new Response(text);
const fails = (text: string) => () => Promise.reject(new TypeError(text));

const unanswered = 'Kết nối với hệ thống thất bại, vui lòng thử lại trong giây lát';

test.each<[what: string, answer: () => Promise<Response>, words: string]>([
  ['no network', fails('Failed to fetch'), unanswered],
  ['no network on Android', fails('fetch failed: Unable to resolve host'), unanswered],
  ['a phone that waits in vain', fails('Network request timed out'), unanswered],
  ['a locked phone', () => Promise.reject(Object.assign(new Error('Not allowed'), { code: 'ERR' })), unanswered],
  ['a fault of the phone', fails('no such file'), 'TypeError: no such file'],
  ['a page instead of JSON', answers('<html>'), unanswered],
  ['no content', answers(''), unanswered],
  ['nothing', answers('null'), unanswered],
  ['a text', answers('"statusId"'), unanswered],
])('%s gives the failure of the endpoint, with a text for the user', async (_, answer, words) => {
  sent.mockImplementation(answer);
  expect(await request({ address: 'x', failure: (error) => ({ told: String(error) }) })).toEqual({ told: words });
});

test('a refusal is a reply like any other, with status and text in both spellings', async () => {
  sent.mockImplementation(async () => new Response('{"statusId":"401","messager":"Hết phiên"}', { status: 401 }));
  const reply = await request({ address: 'x', failure: null });
  expect([statusOf(reply), textOf(reply), isAccepted({}, reply)]).toEqual([401, 'Hết phiên', false]);
  const upload = { status: 201, messeger: 'Đã nhận' };
  expect([isAccepted({ accepted: [200, 201] }, upload), textOf(upload)]).toEqual([true, 'Đã nhận']);
  expect([statusOf(null), textOf([]), textOf({ messager: { a: 1 } })]).toEqual([0, '', '']);
});

test.each([
  ['', undefined, 401, 'Phiên làm việc đã hết hạn. Vui lòng chọn "Đăng xuất" trong menu rồi đăng nhập lại'],
  ['<html>', undefined, 401, 'Phiên làm việc đã hết hạn. Vui lòng chọn "Đăng xuất" trong menu rồi đăng nhập lại'],
  [
    '{"Message":"Unauthorized"}',
    undefined,
    401,
    'Phiên làm việc đã hết hạn. Vui lòng chọn "Đăng xuất" trong menu rồi đăng nhập lại',
  ],
  ['', false, 0, ''],
] as const)('HTTP 401 with the body "%s", authorised %s', async (body, authorised, status, text) => {
  sent.mockImplementation(async () => new Response(body, { status: 401 }));
  const reply = await request({ address: 'x', authorised, failure: null });
  expect([statusOf(reply), textOf(reply)]).toEqual([status, text]);
});

test('a reply for the previous user does not reach the next one', async () => {
  sent.mockImplementation(async () => {
    await keyValue.set('EmployeeId', '8');
    return new Response('{"statusId":200}');
  });
  await keyValue.set('EmployeeId', '7');
  expect(await request({ address: 'x', failure: null })).toBeNull();
  expect(await request({ address: 'x', failure: null })).toEqual({ statusId: 200 });
});

test('a request that hangs fails when its patience ends', async () => {
  sent.mockImplementation(
    (_, { signal }) => new Promise((_, reject) => signal.addEventListener('abort', () => reject(signal.reason))),
  );
  expect(await request({ address: 'x', patience: 10, failure: null })).toBeNull();
});
