import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { getAllPhotosLocal, getPhotosByGuiIdUpload } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { keepCopy } from './keepCopy';

const drawn = 'data:image/jpeg;base64,ZHJhd24=';
const sale = { reportId: 5, shopId: 7, photoDate: 20270101, photoType: 'SELLOUT_INVOICE', photoDesc: 'VERIFY' };

beforeAll(async () => {
  eraseDatabases();
  await UpGradeDB();
});

test('a drawn copy belongs to the same record as its source, even if that was already sent', async () => {
  await InsertPhotosItem({ ...sale, guid: 'sale', photoPath: 'file://Photo/a.jpg', dataUpload: 1, fileUpload: 1 });
  const [source] = await getAllPhotosLocal('shopId');
  const copy = await keepCopy(source ?? {}, drawn);
  expect(await getPhotosByGuiIdUpload('sale', 7)).toMatchObject([{ ...sale, id: 2, fileUpload: 0 }]);
  expect([copy.id, copy.photoPath === source?.photoPath]).toEqual([2, false]);
});

test('the copy of a photo whose fault was not marked counts as marked', async () => {
  expect((await keepCopy({ ...sale, guid: '' }, drawn)).guid).toBeTruthy();
});
