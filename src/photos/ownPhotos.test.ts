import { confirm } from '@/core/overlay/dialogs';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { UploadController } from '@/storage/send/UploadController';
import { hasEntries, noteEntry } from '@/storage/visits/reportState';
import { deletePhotosOfReport } from './ownPhotos';

jest.mock('@/core/overlay/dialogs');

const lost = () => Promise.reject(new TypeError('Failed to fetch'));
const refused = async () => Response.json({ statusId: 400, messager: 'Quá hạn' });

test.each([
  ['of photos without an answer', lost, false, false, 1, 1],
  ['of photos without an answer, and the user insists', lost, false, true, 1, 0],
  ['of photos that was refused', refused, false, false, 0, 0],
  ['of entries without an answer', lost, true, false, 1, 1],
  ['of entries that was refused', refused, true, false, 0, 0],
])('a photo goes after a send %s', async (_, answer, isEntered, insists, questions, left) => {
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(confirm).mockReset().mockResolvedValue(insists);
  globalThis.fetch = answer;
  eraseDatabases();
  await UpGradeDB();
  const report = { shopId: 5, reportId: 12, workDate: 20270101 };
  await InsertPhotosItem({ shopId: 5, reportId: 12, photoDate: 20270101, photoPath: 'a.jpg', dataUpload: 0 });
  if (isEntered) await noteEntry(report);
  await UploadController.DataPhoto(report);
  await deletePhotosOfReport(await photosOf({ shopId: 5 }));
  expect(confirm).toHaveBeenCalledTimes(questions);
  expect(await photosOf({ shopId: 5 })).toHaveLength(left);
  // Photos that are gone keep no report open.
  expect(await hasEntries(report)).toBe(isEntered);
});
