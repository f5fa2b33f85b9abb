/*
 * Checks isDue against days kept in the key-value store and against the stores in the database. A
 * row writes its keys, then asks once; the last test asks before and after a store of today is
 * inserted.
 */
import { today } from '@/core/format/dates';
import { keyValue } from '@/platform/keyValue';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { storeList } from '@/storage/tables';
import { type Due, isDue } from './due';

const now = String(today());

test.each<[Due, Record<string, string>, boolean]>([
  ['once a day', {}, true],
  ['once a day', { LOOP_AUTO_DOWNLOAD: '20260101' }, true],
  ['once a day', { LOOP_AUTO_DOWNLOAD: '99990101' }, true],
  ['once a day', { LOOP_AUTO_DOWNLOAD: now }, false],
  ['on another day', {}, false],
  ['on another day', { LastSyncData: '20260101' }, true],
  ['on another day', { LastSyncData: now }, false],
])('%s, with %j: %s', async (due, kept, is) => {
  // Clearing first keeps a day written by an earlier row from deciding this one.
  await keyValue.clear();
  for (const [key, value] of Object.entries(kept)) await keyValue.set(key, value);
  expect(await isDue(due)).toBe(is);
});

// The tables must exist before the first question, so the upgrade follows the erasing. One store
// with today's auditDate is then enough to turn the answer to false.
test('a day without stores asks for them', async () => {
  eraseDatabases();
  await UpGradeDB();
  expect(await isDue('without stores')).toBe(true);
  await Insert(storeList, [{ shopId: 1, shopCode: 'S1', auditDate: today() }]);
  expect(await isDue('without stores')).toBe(false);
});
