import { device } from '@/platform/device';
import { fakeOutside } from '@/platform/outside/index.fake';
import { fakeUpdates } from '@/platform/updates/index.fake';
import { alertError, MessageAcept } from '../overlay/dialogs';
import { installAddress, UpdateApp } from './appVersion';

jest.mock('../overlay/dialogs');
const demand = jest.mocked(MessageAcept);
const answer = jest.fn();
const told = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  globalThis.fetch = async () => new Response(JSON.stringify(answer()));
  Object.assign(fakeOutside, { done: [], failure: '' });
});

const ios = async (reply: object) => {
  Object.assign(device, { os: 'ios', version: '1.4.0' });
  answer.mockReturnValue(reply);
  await UpdateApp(told);
  return [told.mock.calls.flat(), demand.mock.calls.length, jest.mocked(alertError).mock.calls.flat()];
};

test.each([
  [{ statusId: 200, messager: '1.4.0' }, [false], 0],
  [{ statusId: 500, messager: '1.5.0' }, [false], 0],
  [{ statusId: 200 }, [false], 0],
  [{ statusId: 200, messager: '1.5.0' }, [true], 1],
])('on an iPhone %j says %s', async (reply, needed, demands) => {
  expect(await ios(reply)).toEqual([needed, demands, []]);
});

test('an install address that the iPhone cannot open is an error, and without an answer nobody is called back', async () => {
  fakeOutside.failure = 'no';
  expect(await ios({ statusId: 200, messager: '1.5.0' })).toEqual([[true], 0, ["Can't open url"]]);
  told.mockClear();
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  await UpdateApp(told);
  expect(told).not.toHaveBeenCalled();
});

test('on Android the store opens, the application ends, and the demand stays', async () => {
  device.os = 'android';
  fakeUpdates.store = { needed: true, version: '2.0', storeUrl: 'https://store.example/a' };
  await UpdateApp(told);
  const [title, text, update] = demand.mock.calls[0] ?? [];
  expect([title, text]).toEqual([
    'Cập nhật phần mềm',
    'Hiện đã có phiên bản cập nhật mới 2.0 bạn phải cập nhật trước khi thực hiện công việc',
  ]);
  await update?.();
  expect([fakeOutside.done, fakeUpdates.exits, demand.mock.calls.length]).toEqual([
    [['openAddress', 'https://store.example/a']],
    1,
    2,
  ]);
});

test.each([
  ['https://asm-api.md-api.example/', 'zephasm'],
  ['https://md-api.example/', 'zephmd'],
  ['https://other.example/', 'demo'],
])('%s installs %s', (server, code) => {
  expect(installAddress(server)).toMatch(
    new RegExp(`^itms-services://\\?.*url=https://.*/${code}/production/manifest.plist$`),
  );
});
