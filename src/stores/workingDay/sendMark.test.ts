import { optionConfirm } from '@/core/overlay/dialogs';
import { fakeNetwork } from '@/platform/network/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { query } from '@/storage/database/rows';
import { storeList } from '@/storage/tables';
import { sendMark } from './sendMark';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');
// Shortens the time limit of the search for a lost start to a tenth of a second.
jest.mock('@/core/request/timing', () => {
  const timing = jest.requireActual('@/core/request/timing');
  return { ...timing, requestTimeout: (ms: number, ...rest: unknown[]) => timing.requestTimeout(ms / 200, ...rest) };
});

const start = () =>
  sendMark({
    shopCode: '1',
    position: { latitude: 10.7, longitude: 106.7, accuracy: 5, mocked: false, timestamp: 0 },
  });

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  fakeNetwork.set({ connected: true, reachable: true });
  await Insert(storeList, [{ shopCode: '1', timeIn: 0 }, { shopCode: 'Z' }]);
});

test('a lost start is found in a download that ended after the time limit of the search', async () => {
  let bring: () => void = () => undefined;
  const slow = new Promise<void>((resolve) => {
    bring = resolve;
  });
  let starts = 0;
  globalThis.fetch = async (address) => {
    if (String(address).endsWith('starttopwork')) {
      starts++;
      throw new TypeError('Failed to fetch');
    }
    await slow;
    return Response.json({ storeList: [{ shopCode: '1', timeIn: 20270102080000 }, { shopCode: 'Z' }] });
  };
  jest.mocked(optionConfirm).mockImplementation((_, __, buttons) => buttons.at(-1)?.action?.());
  expect([await start(), await start()]).toEqual([false, false]);
  expect(jest.mocked(optionConfirm).mock.lastCall?.[1]).toContain('Gửi lại có thể làm thay đổi giờ.');
  bring();
  await new Promise((resolve) => setTimeout(resolve, 100));
  jest.mocked(optionConfirm).mockClear();
  expect([await start(), starts]).toEqual([true, 1]);
  expect(optionConfirm).not.toHaveBeenCalled();
});

test('the day can start on a phone whose storage is full', async () => {
  await query("CREATE TRIGGER full BEFORE INSERT ON drafts BEGIN SELECT RAISE(ABORT, 'database or disk is full'); END");
  globalThis.fetch = async () => Response.json({ statusId: 200, messager: '20270102080000' });
  expect(await start()).toBe(true);
});
