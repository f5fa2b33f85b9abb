import { today } from '@/core/format/dates';
import { keyValue } from '@/platform/keyValue';
import { checkTokenChange } from './pushToken';

const accept = async () => new Response('{"statusId":200}');
const refuse = async () => new Response('{"statusId":500}');
const lose = async () => Promise.reject(new Error('offline'));

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await keyValue.clear();
});

test.each([
  ['a new token is known once the server has it', {}, accept, 1, 'test-push-token', true],
  ['a refused token is sent again on another day', {}, refuse, 1, null, true],
  ['one that did not arrive is sent again soon', {}, lose, 1, null, false],
  ['a known token is not sent', { fcmToken: 'test-push-token' }, accept, 0, 'test-push-token', true],
  ['after a wrong clock it is checked', { LOOP_CHECK_TOKEN: '99990101' }, accept, 1, 'test-push-token', true],
  ['it is checked once a day', { LOOP_CHECK_TOKEN: String(today()) }, accept, 0, null, true],
])('%s', async (_, stored, answer, requests, known, checked) => {
  for (const [key, text] of Object.entries(stored)) await keyValue.set(key, text);
  global.fetch = jest.fn(answer);
  await checkTokenChange();
  expect(global.fetch).toHaveBeenCalledTimes(requests);
  expect(await keyValue.get('fcmToken')).toBe(known);
  expect((await keyValue.get('LOOP_CHECK_TOKEN')) === String(today())).toBe(checked);
});

test('the record is a JSON text, encoded once more', async () => {
  const send = jest.fn(accept);
  global.fetch = send;
  await checkTokenChange();
  const [, { body }] = send.mock.calls[0] as unknown as [string, { body: string }];
  expect(JSON.parse(JSON.parse(body))).toEqual({
    deviceToken: 'test-push-token',
    deviceId: 'test-phone',
    deviceType: 1,
  });
});
