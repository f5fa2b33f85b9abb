import { today } from '@/core/format/dates';
import { keyValue } from '@/platform/keyValue';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { storeList } from '@/storage/tables';
import { type Due, isDue } from './due';

const now = String(today());

test.each<[Due, string | undefined, boolean]>([
  ['once a day', undefined, true],
  ['once a day', '20260101', true],
  // The phone's clock was ahead.
  ['once a day', '20991231', true],
  ['once a day', now, false],
  ['on another day', undefined, false],
  ['on another day', '20260101', true],
  ['on another day', now, false],
])('%s, after a sync on %s: %s', async (due, last, is) => {
  await keyValue.clear();
  if (last) await keyValue.set('LOOP_AUTO_DOWNLOAD', last);
  expect(await isDue(due, 'LOOP_AUTO_DOWNLOAD')).toBe(is);
});

test('a day without stores asks for them', async () => {
  eraseDatabases();
  await UpGradeDB();
  expect(await isDue('without stores')).toBe(true);
  await Insert(storeList, [{ shopId: 1, shopCode: 'S1', auditDate: today() }]);
  expect(await isDue('without stores')).toBe(false);
});
