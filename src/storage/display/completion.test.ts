import { _competitorName } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '../database';
import { InsertPhotosItem } from '../photos/photoWrites';
import { masterList, sellOut } from '../tables';
import { checkDoneReport, checkImageDisplay, checkImageDravo } from './earlier';

const visit = { workId: 7, shopId: 5, workDate: 20270101 };

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
});
const take = async (...types: string[]) => {
  for (const photoType of types) await InsertPhotosItem({ shopId: 5, photoDate: 20270101, photoType });
};

test('the own brand needs four photos in all', async () => {
  const own = `DISPLAY_${_competitorName}_`;
  await take(`${own}1`, `${own}1`, `${own}2`, own, 'DISPLAY_COMPETITOR_1');
  expect(await checkImageDisplay(visit)).toContain('(3/4)');
  await take(`${own}3`);
  expect(await checkImageDisplay(visit)).toBe('');
});

test('configured groups that lack photos are named', async () => {
  const group = (Code: string, NumberValue: number | null) => ({
    ListCode: 'CAMERA_DISPLAY',
    Code,
    Name: `Nhóm ${Code}`,
    NumberValue,
  });
  await Insert(masterList, [group('A', 2), group('AB', 1), group('C', 1), group('D', null)]);
  await take('333_A', '333_C');
  expect(await checkImageDravo(5, 20270101)).toBe('Nhóm A,Nhóm AB,');
});

test('sales are done once they are sent; nothing is known of other reports', async () => {
  const done = () => Promise.all([1, 2].map((kind) => checkDoneReport(visit, kind)));
  expect(await done()).toEqual([0, undefined]);
  await Insert(sellOut, [{ workId: 7, upload: 1 }]);
  expect(await done()).toEqual([1, undefined]);
});
