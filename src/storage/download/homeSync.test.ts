/*
 * Checks in which order syncHome runs its steps, what it shows and saves at the end, and how
 * overlapping calls share one download. Toasts, master data and menus are mocked, while events and
 * the key-value store are not mocked here. The steps add their names to one shared array, so a
 * test can compare a whole run as a single string. Tests change the employee by writing the
 * EmployeeId key.
 */
import { onEvent } from '@/core/events/events';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { keyValue } from '@/platform/keyValue';
import { APPDOWNLOAD } from '../menus/downloadMenu';
import { syncHome } from './homeSync';
import { downloadMasterData } from './masterData';

jest.mock('@/core/overlay/toasts', () => ({ ToastError: jest.fn(), ToastSuccess: jest.fn() }));
// The rest of the module stays real, so the toasts carry the actual texts of endTexts.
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
  // Clearing mocks keeps their implementations, so an outcome set by an earlier test would
  // otherwise last.
  end('done');
});

// By default the view is freed before load is called, and again by the final handler of syncHome.
// With 'loaded', only that final call remains.
test.each([
  [{}, 'busy data menus read free load free'],
  [{ first: 'menus' as const }, 'busy menus data read free load free'],
  [{ busyUntil: 'loaded' as const }, 'busy data menus read load free'],
])('a sync with %j has the steps: %s', async (more, order) => {
  expect(await syncHome({ ...options, ...more })).toBe('done');
  expect(steps.join(' ')).toBe(order);
});

test.each([
  ['done', [[ToastSuccess, 'Đã đồng bộ dữ liệu']], true, [[true]]],
  ['failed', [[ToastError, 'Lỗi đồng bộ dữ liệu']], false, [[false]]],
  ['offline', [], false, []],
] as const)('after a sync that is %s: toast, day and store list', async (how, toasts, marked, reloads) => {
  end(how);
  const reloaded = jest.fn();
  const stop = onEvent('RELOADSHOP', reloaded);
  expect(await syncHome(options)).toBe(how);
  stop();
  for (const [toast, text] of toasts) expect(toast).toHaveBeenCalledWith(text, 'Sync data', 'top');
  // The loop above checks nothing for 'offline', so this count is what proves that no toast
  // appeared.
  expect(jest.mocked(ToastError).mock.calls.length + jest.mocked(ToastSuccess).mock.calls.length).toBe(toasts.length);
  expect(!!(await keyValue.get('LastSyncData'))).toBe(marked);
  expect(reloaded.mock.calls).toEqual(reloads);
});

test('one sync runs at a time, and every busy view ends, even if steps fail', async () => {
  const fail = () => {
    throw new Error('no menu');
  };
  const ends = [0, 0].map(() => syncHome({ ...options, read: fail, load: fail }));
  expect(await Promise.all(ends)).toEqual(['done', 'done']);
  // Both calls report busy before either waits. The first sync then frees its view twice, after
  // read and at its end, and the joined call once. The throwing steps leave no name.
  expect(steps.join(' ')).toBe('busy busy data menus free free free');
  await syncHome(options);
  expect(downloadMasterData).toHaveBeenCalledTimes(2);
});

test('a view that joins a running sync reads its own rows at the end', async () => {
  const own = jest.fn();
  await Promise.all([syncHome(options), syncHome({ title: '', read: own })]);
  expect([downloadMasterData, own].map((call) => jest.mocked(call).mock.calls.length)).toEqual([1, 1]);
});

test('an employee who signs in does not wait for the sync of the previous one', async () => {
  await keyValue.set('EmployeeId', '1');
  // Not awaited, so that the employee changes while this sync is pending.
  const first = syncHome(options);
  await keyValue.set('EmployeeId', '2');
  await Promise.all([first, syncHome(options)]);
  expect(downloadMasterData).toHaveBeenCalledTimes(2);
});

test('the end of a sync is neither shown to nor saved for an employee who has signed in meanwhile', async () => {
  await keyValue.set('EmployeeId', '1');
  jest.mocked(downloadMasterData).mockImplementation(async () => {
    await keyValue.set('EmployeeId', '2');
    return 'done';
  });
  await syncHome(options);
  expect(ToastSuccess).not.toHaveBeenCalled();
  expect(await keyValue.get('LastSyncData')).toBeNull();
  // The run stops right after the download, so menus, read and load are missing, and the one
  // 'free' comes from the final handler.
  expect(steps.join(' ')).toBe('busy free');
});
