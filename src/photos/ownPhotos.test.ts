import { confirm } from '@/core/overlay/dialogs';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { noteDeparture, noteEntry, noteReturn } from '@/storage/visits/reportState';
import { deletePhotosOfReport } from './ownPhotos';

jest.mock('@/core/overlay/dialogs');

test.each([
  ['without an answer', true, false, 1, 1],
  ['without an answer, and the user insists', true, true, 1, 0],
  ['that was refused', false, false, 0, 0],
])('a photo goes after a send %s', async (_, isLost, insists, questions, left) => {
  jest.mocked(confirm).mockReset().mockResolvedValue(insists);
  eraseDatabases();
  await UpGradeDB();
  const report = { shopId: 5, reportId: 12, workDate: 20270101 };
  await InsertPhotosItem({ shopId: 5, reportId: 12, photoDate: 20270101, photoPath: 'a.jpg', dataUpload: 0 });
  await noteEntry(report);
  await noteDeparture(report);
  if (!isLost) await noteReturn(report);
  await deletePhotosOfReport(await photosOf({ shopId: 5 }));
  expect(confirm).toHaveBeenCalledTimes(questions);
  expect(await photosOf({ shopId: 5 })).toHaveLength(left);
});
