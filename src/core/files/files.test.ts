import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { fakeAddresses } from '@/platform/files/index.fake';
import { fakeOutside } from '@/platform/outside/index.fake';
import { fakePermissions } from '@/platform/permissions/index.fake';
import { alertError, confirm, MessageInfo } from '../overlay/dialogs';
import { ToastSuccess } from '../overlay/toasts';
import { checkFileExist } from './earlier';
import { onShareLocalFile } from './share';
import { openFileViewer, openServerFile } from './viewer';

jest.mock('../overlay/dialogs');
jest.mock('../overlay/toasts');

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  Object.assign(fakeOutside, { done: [], failure: '' });
});

test('the user is told that a file does not open, unless the caller handles that', async () => {
  const [closed, failed] = [jest.fn(), jest.fn()];
  fakeOutside.failure = 'no viewer';
  await openFileViewer('a.pdf', closed);
  await openFileViewer('a.pdf', closed, false);
  await openFileViewer('a.pdf', closed, false, failed);
  expect(jest.mocked(alertError).mock.calls).toEqual([['Lỗi mở file: no viewer']]);
  expect([closed, failed].map((f) => f.mock.calls.length)).toEqual([0, 1]);
});

test('a file of the server opens again without a network', async () => {
  const link = 'https://ours.vn/uploaded/20270104/a.pdf';
  fakeAddresses.set(link, 'T25l');
  await openServerFile(link, 'Invoice');
  fakeAddresses.clear();
  await openServerFile(link, 'Invoice');
  expect(fakeOutside.done).toEqual([
    ['openFile', 'cache:Invoice/20270104_a.pdf'],
    ['openFile', 'cache:Invoice/20270104_a.pdf'],
  ]);
  expect(MessageInfo).not.toHaveBeenCalled();
  // A file of the same name from another folder is not the copy.
  await openServerFile('/uploaded/20270105/a.pdf', 'Invoice');
  expect(MessageInfo).toHaveBeenCalledWith('Xảy ra lỗi khi tải file!');
  expect(fakeOutside.done).toHaveLength(2);
});

test('a document is looked for among our own files only', async () => {
  await files.write('a.pdf', '');
  expect(await checkFileExist({ FileName: 'a', FileType: '.pdf' })).toEqual({ status: true, path: 'a.pdf' });
  expect(await checkFileExist({ FileName: '../a', FileType: '.pdf' })).toEqual({ status: false });
  expect(await checkFileExist(null)).toBe(false);
});

test.each([
  ['android', 29, 'granted', ['Đang tiến hành', 'Chia sẻ thành công'], 1],
  ['android', 29, 'denied', ['Đang tiến hành'], 0],
  ['android', 30, 'denied', ['Đang tiến hành', 'Chia sẻ thành công'], 1],
  ['android', 33, 'denied', [], 1],
  ['ios', 0, 'denied', ['Chia sẻ thành công'], 1],
] as const)('sharing on %s %s with storage %s says %j', async (os, apiLevel, storage, said, shares) => {
  Object.assign(device, { os, apiLevel });
  fakePermissions.set('storage', 'denied', storage);
  jest.mocked(confirm).mockResolvedValue(true);
  await onShareLocalFile({ url: 'a.jpg' });
  expect(jest.mocked(ToastSuccess).mock.calls.flat()).toEqual(said);
  expect(fakeOutside.done).toHaveLength(shares);
  expect(jest.mocked(MessageInfo).mock.calls).toEqual(shares ? [] : [['Lỗi, permission denied']]);
});
