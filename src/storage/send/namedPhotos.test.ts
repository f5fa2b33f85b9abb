import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '../database';
import { deleteItemDisplaySituation } from '../display/situations';
import { photosOf } from '../photos/photoReads';
import { InsertPhotosItem } from '../photos/photoWrites';
import { dropPhotos } from './namedPhotos';
import { UploadController } from './UploadController';

const drops = {
  'an entry': () => dropPhotos({ guid: 'g' }),
  'a situation': () => deleteItemDisplaySituation({ id: 1, guiId: 'g' }),
};
const answers = {
  lost: () => Promise.reject(new TypeError('Failed to fetch')),
  accepted: async () => Response.json({ statusId: 200 }),
};

test.each<[keyof typeof drops, keyof typeof answers]>([
  ['an entry', 'lost'],
  ['an entry', 'accepted'],
  ['a situation', 'lost'],
])('%s takes its photos along, except those that the server waits for after a send that was %s', async (what, how) => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  const take = (photoPath: string) =>
    InsertPhotosItem({ shopId: 5, reportId: 12, photoDate: 20270101, guid: 'g', photoPath });
  await take('a.jpg');
  globalThis.fetch = answers[how];
  await UploadController.DataPhoto({ shopId: 5, reportId: 12, workDate: 20270101 });
  await take('b.jpg');
  expect(await drops[what]()).toBe(true);
  expect(await photosOf({ shopId: 5 })).toMatchObject([{ photoPath: 'a.jpg', dataUpload: 1 }]);
});
