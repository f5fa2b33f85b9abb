import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { albumPhotos } from './albumPhotos';

const at = { shopId: 5, photoDate: 20270101 };
const rows = [
  { ...at, reportId: 12, photoType: 'DISPLAY_1_2' },
  { ...at, reportId: 12, photoType: 'DISPLAY_1_21' },
  { ...at, reportId: 4, guid: 'g', photoType: 'A' },
  { ...at, reportId: 9, guid: 'g', photoDate: 20261201, photoType: 'A' },
  { ...at, reportId: 9, guid: 'g', photoDesc: 'VERIFY', photoType: 'A' },
  { ...at, reportId: 4, guid: 'other', photoType: 'HBZ' },
  { shopId: 7, photoDate: 20270101, reportId: -3, photoType: '77' },
];

beforeAll(async () => {
  eraseDatabases();
  await UpGradeDB();
  for (const row of rows) await InsertPhotosItem({ ...row, photoPath: 'file://Photo/a.jpg' });
});

test.each([
  [{ reportId: 12, photoType: 'DISPLAY_1_2' }, [1, 2]],
  [{ reportId: '4', guiId: 'g' }, [3]],
  [{ reportId: -2, guiId: 'g', photoDate: 0 }, [3, 4]],
  [{ reportId: 4, guiId: 'g', photoType: 'HBZ' }, [6]],
  [{ reportId: -3, photoType: '77' }, [7]],
  [{ reportId: 0 }, []],
])('the album of %j holds %j', async (album, ids) => {
  expect((await albumPhotos({ ...at, ...album })).map(({ id }) => id)).toEqual(ids);
});
