/*
 * Stores three photos in the fake database and lets a replaced `fetch` collect the records that
 * `uploadEvident` posts. Three calls follow: one that the server accepts, one whose connection
 * fails, and one for a store without photos.
 */
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '../database';
import { InsertPhotosItem } from '../photos/photoWrites';
import { uploadEvident } from './earlier';

test('evidence is sent with the address of its file and the month that it proves', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  const photo = { shopId: 5, reportId: 0, photoDate: 20270304, fileUpload: 0 };
  await InsertPhotosItem({ ...photo, photoType: 'EVIDENT_TV', photoPath: 'file://Photo/a.jpg' });
  await InsertPhotosItem({ ...photo, photoType: 'EVIDENT_TV', photoPath: 'undefined' });
  await InsertPhotosItem({ ...photo, photoType: 'EVIDENT_FULL', photoPath: 'file://Photo/b.jpg' });
  const answer = jest
    .fn()
    .mockResolvedValueOnce({ status: 200, messeger: 'ok' })
    .mockRejectedValue(new Error('offline'));
  const sent: object[] = [];
  globalThis.fetch = async (_, options) => {
    sent.push(...JSON.parse(JSON.parse(String(options?.body)).Photos));
    return Response.json(await answer());
  };
  const [tell, count] = [jest.fn(), jest.fn()];
  const filter = { shopId: 5, productId: 1, productName: 'TV', year: 2027, month: 2 };
  for (const _ of ['accepted', 'offline']) await uploadEvident(filter, tell, count);
  await uploadEvident({ ...filter, shopId: 6 }, tell, count);
  // The path keeps the photo's own day, 4 March, while `photoDate` becomes the first day of the
  // filter's month: year 2027 and month 2 give 20270201.
  expect(sent[0]).toMatchObject({ photoPath: '/uploaded/20270304/a.jpg', photoDate: '20270201' });
  // Two sends of one record each, as the 'undefined' path and the EVIDENT_FULL photo stay out. The
  // failed connection gives status 0, so `count` isn't called for it.
  expect([sent.length, count.mock.calls]).toEqual([2, [[1]]]);
  expect(tell.mock.calls.flat()).toEqual(['ok', expect.any(String), 'Hình ảnh xác minh số bán đã được gửi hết']);
});
