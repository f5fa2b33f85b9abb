import { File } from 'expo-file-system';
import { files } from './index.ts';

jest.mock('expo-file-system', () => ({
  File: class {
    static downloadFileAsync = jest.fn();
    parentDirectory = { create: () => undefined };
    move = async () => undefined;
  },
  Paths: {},
}));

test.each([
  ['https://ours.vn/uploaded/Đơn xin nghỉ.pdf', 'https://ours.vn/uploaded/%C4%90%C6%A1n%20xin%20ngh%E1%BB%89.pdf'],
  ['https://ours.vn/uploaded/a%20b.pdf?c=1', 'https://ours.vn/uploaded/a%20b.pdf?c=1'],
])('%s is downloaded in the form that Android reads', async (address, encoded) => {
  await files.download(address, 'cache:Resign/a.pdf');
  expect(jest.mocked(File.downloadFileAsync).mock.lastCall?.[0]).toBe(encoded);
});
