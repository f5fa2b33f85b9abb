import { MessageInfo } from '../overlay/dialogs';
import { OnTime } from './clock';
import { OnTimeReport } from './earlier';

jest.mock('../overlay/dialogs');
const shown = jest.mocked(MessageInfo);
const action = jest.fn();
const instead = jest.fn();

const at = (server: string, phone: string, answered = phone) => {
  globalThis.fetch = async () => {
    jest.setSystemTime(new Date(`2030-01-31T${answered}`));
    return new Response(JSON.stringify({ statusId: 200, messager: `2030-01-31 ${server}` }));
  };
  jest.useFakeTimers({ now: new Date(`2030-01-31T${phone}`) });
};

beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.useRealTimers());

test.each([
  ['10:20:00', '10:24:59', true],
  ['10:20:00', '10:25:00', false],
  ['10:24:59', '10:20:00', true],
  ['10:59:30', '11:01:00', false],
  ['07:59:58', '07:59:57', true, '08:00:00'],
  ['08:00:00', '07:59:59', true, '08:00:01'],
])('server %s, phone %s: on time %s', async (server, phone, right, answered = phone) => {
  at(server, phone, answered);
  await OnTime(action, instead);
  expect([action, instead, shown].map((f) => f.mock.calls.length)).toEqual(right ? [1, 0, 0] : [0, 1, 1]);
});

test('with a wrong clock the user is shown both times', async () => {
  at('10:59:30', '11:01:00');
  await OnTime(action);
  expect(shown).toHaveBeenCalledWith(
    'Thời gian hiện tại là :2030-01-31 10:59:30, Thời gian thiết bị 2030-01-31 11:01 Bạn vui lòng kiểm tra lại thời gian trong phần cài đặt của máy.',
  );
});

test.each([
  ['10:05:00', true],
  ['10:05:00.001', false],
  ['09:55:00', true],
  ['09:54:59.999', false],
])('server 10:00, phone %s: a report may be sent %s', async (phone, right) => {
  at('10:00:00', phone);
  await OnTimeReport(action);
  expect(action).toHaveBeenCalledTimes(right ? 1 : 0);
  expect(shown.mock.calls).toEqual(right ? [] : [['Vui lòng không gửi dữ liệu ngày cũ.']]);
});

test.each([
  ['no network', () => Promise.reject(new TypeError('offline'))],
  ['an error', async () => new Response('{"statusId":500,"messager":"2030-01-31 10:00:00"}')],
  ['no time', async () => new Response('{"statusId":200,"messager":"busy"}')],
])('with %s instead of the time, the action does not run', async (_, answer) => {
  jest.spyOn(console, 'log').mockReturnValue();
  globalThis.fetch = answer;
  await OnTime(action, instead);
  await OnTimeReport(action);
  expect([action, instead].map((f) => f.mock.calls.length)).toEqual([0, 1]);
  expect(shown.mock.calls.every(([text]) => text.startsWith('Hiện lượng truy cập quá cao'))).toBe(true);
});
