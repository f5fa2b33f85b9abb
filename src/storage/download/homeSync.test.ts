import { onEvent } from '@/core/events/events';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { keyValue } from '@/platform/keyValue';
import { APPDOWNLOAD } from '../menus/downloadMenu';
import { syncHome } from './homeSync';
import { downloadMasterData } from './masterData';

jest.mock('@/core/overlay/toasts', () => ({ ToastError: jest.fn(), ToastSuccess: jest.fn() }));
jest.mock('./masterData', () => ({ ...jest.requireActual('./masterData'), downloadMasterData: jest.fn() }));
jest.mock('../menus/downloadMenu', () => ({ APPDOWNLOAD: { downloadMenu: jest.fn() } }));

const steps: string[] = [];
const step = (name: string) => async () => {
  steps.push(name);
};
const options = {
  title: 'Sync data',
  read: step('read'),
  load: step('load'),
  setBusy: (busy: boolean) => steps.push(busy ? 'busy' : 'free'),
};
const end = (how: string) =>
  jest.mocked(downloadMasterData).mockImplementation(async () => {
    steps.push('data');
    return how as 'done';
  });

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  steps.length = 0;
  await keyValue.clear();
  jest.mocked(APPDOWNLOAD.downloadMenu).mockImplementation(step('menus'));
  end('done');
});

test.each([
  [{}, 'busy data menus read free load free'],
  [{ first: 'menus' as const }, 'busy menus data read free load free'],
  [{ busyUntil: 'loaded' as const }, 'busy data menus read load free'],
])('%j: %s', async (more, order) => {
  expect(await syncHome({ ...options, ...more })).toBe('done');
  expect(steps.join(' ')).toBe(order);
});

test.each([
  ['done', [[ToastSuccess, 'Đã đồng bộ dữ liệu']], true, 1],
  ['failed', [[ToastError, 'Lỗi đồng bộ dữ liệu']], false, 1],
  ['offline', [], false, 0],
] as const)('%s: what the user and the stores hear', async (how, toasts, marked, reloads) => {
  end(how);
  const reloaded = jest.fn();
  const stop = onEvent('RELOADSHOP', reloaded);
  expect(await syncHome(options)).toBe(how);
  stop();
  for (const [toast, text] of toasts) expect(toast).toHaveBeenCalledWith(text, 'Sync data', 'top');
  expect(jest.mocked(ToastError).mock.calls.length + jest.mocked(ToastSuccess).mock.calls.length).toBe(toasts.length);
  expect(!!(await keyValue.get('LastSyncData'))).toBe(marked);
  expect(reloaded).toHaveBeenCalledTimes(reloads);
});

test('one sync runs at a time, and every busy view ends, whatever fails', async () => {
  const fail = () => {
    throw new Error('no menu');
  };
  const ends = [0, 0].map(() => syncHome({ ...options, read: fail, load: fail }));
  expect(await Promise.all(ends)).toEqual(['done', 'done']);
  expect(steps.join(' ')).toBe('busy busy data menus free free free');
  await syncHome(options);
  expect(downloadMasterData).toHaveBeenCalledTimes(2);
});

test('who joins a sync reads the rows of his own view when it ends', async () => {
  const own = jest.fn();
  await Promise.all([syncHome(options), syncHome({ title: '', read: own })]);
  expect([downloadMasterData, own].map((call) => jest.mocked(call).mock.calls.length)).toEqual([1, 1]);
});

test('another employee does not wait for the sync of who has left', async () => {
  await keyValue.set('EmployeeId', '1');
  const first = syncHome(options);
  await keyValue.set('EmployeeId', '2');
  await Promise.all([first, syncHome(options)]);
  expect(downloadMasterData).toHaveBeenCalledTimes(2);
});
