import { alertError } from '@/core/overlay/dialogs';
import { files } from '@/platform/files';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '../database';
import { getPhotoCMND } from '../photos/earlier';
import { InsertPhotosItem } from '../photos/photoWrites';
import { uploadCMND, uploadFileCMND } from './earlier';

jest.mock('@/core/overlay/dialogs');

const answer = jest.fn();
const sent: Record<string, string>[] = [];
const until = async (done: () => boolean | Promise<boolean>) => {
  while (!(await done())) await new Promise((later) => setTimeout(later, 1));
};

test('identity papers are sent until the server has their files', async () => {
  eraseDatabases();
  await UpGradeDB();
  globalThis.fetch = async (_, options) => {
    sent.push(JSON.parse(String(options?.body)));
    return new Response(JSON.stringify(await answer()));
  };
  const told = jest.fn();
  await uploadCMND(told);
  expect(told.mock.calls).toEqual([['Hình ảnh đã được gửi hết']]);

  await files.write('Photo/a.jpg', 'AAAA');
  const paper = { reportId: 0, shopId: 0, photoType: 'CMND_BEFORE', photoDate: 20261231, photoTime: 5, fileUpload: 0 };
  await InsertPhotosItem({ ...paper, photoPath: 'file://Photo/a.jpg' });
  answer.mockResolvedValue({ status: 200, messeger: 'Đã nhận' });
  await uploadCMND(told);
  await until(() => told.mock.calls.length === 2);
  expect(JSON.parse(sent[0]?.Photos ?? '')).toMatchObject([
    { photoName: 'a.jpg', photoType: 'CMND_BEFORE', photoPath: '/uploaded/20261231/a.jpg' },
  ]);

  await uploadFileCMND();
  await until(() => jest.mocked(alertError).mock.calls.length === 1);
  expect((await getPhotoCMND()).length).toBe(1);
  answer.mockResolvedValue({ status: 100 });
  await uploadFileCMND();
  await until(async () => !(await getPhotoCMND()).length);
  expect(sent.at(-1)).toEqual({
    PhotoName: 'a.jpg',
    PhotoTime: '5',
    PhotoData: 'AAAA',
    photoDate: 20261231,
    shopCode: null,
  });
});
