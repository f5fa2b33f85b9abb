import { confirm } from '@/core/overlay/dialogs';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { UploadController } from '@/storage/send/UploadController';
import { deletePhotosOfReport } from './ownPhotos';

jest.mock('@/core/overlay/dialogs');

const report = { shopId: 5, reportId: 12, workDate: 20270101 };
const take = (photoPath: string) =>
  InsertPhotosItem({ shopId: 5, reportId: 12, photoDate: 20270101, photoPath, dataUpload: 0 });

const lost = () => Promise.reject(new TypeError('Failed to fetch'));
const refused = async () => Response.json({ statusId: 400, messager: 'Quá hạn' });
const accepted = async () => Response.json({ statusId: 200 });

test.each([
  ['without an answer', [lost], false, 1, ['a.jpg']],
  ['without an answer, and the user insists', [lost], true, 1, []],
  ['that was refused', [refused], false, 0, []],
  ['that was refused after one without an answer', [lost, refused], false, 1, ['a.jpg']],
  ['that was accepted, but not its file', [accepted], false, 1, ['a.jpg']],
])('after a send %s: deleting its photo, and a later one', async (_, answers, insists, questions, left) => {
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(confirm).mockReset().mockResolvedValue(insists);
  eraseDatabases();
  await UpGradeDB();
  await take('a.jpg');
  // The user may have picked the photos before the send.
  const picked = await photosOf({ shopId: 5 });
  for (const answer of answers) {
    globalThis.fetch = answer;
    await UploadController.DataPhoto(report);
  }
  await take('b.jpg');
  for (const photo of [...picked, ...(await photosOf({ photoPath: 'b.jpg' }))]) await deletePhotosOfReport([photo]);
  expect(confirm).toHaveBeenCalledTimes(questions);
  expect((await photosOf({ shopId: 5 })).map(({ photoPath }) => photoPath)).toEqual(left);
});
