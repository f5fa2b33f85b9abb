/*
 * Checks visits, the store lists of a day, locked reports and the working day against a fake
 * database that is erased and set up again before each test. Rows go in through `Insert` or
 * `checkAddWork`, and the functions under test read them back, so that their SQL is tested too.
 */
import { TODAY } from '@/core/format/dates';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { photos, storeList } from '../tables';
import { getStoreList, getStoreListSO } from './dayStores';
import { checkLockReport } from './lock';
import { checkAddWork, newVisit } from './visitRecord';
import { workingInfo } from './workingDay';

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
});

// The three calls run at once, yet the first two share number 1. Each `newVisit` draws its own
// `guiid`, so equal ones show that the second call got the stored row.
test('a store opened twice on a day is one visit', async () => {
  const store = { shopId: 5, shopName: 'S', config: null };
  const open = (workDate: number) => checkAddWork(newVisit(store, workDate));
  const visits = await Promise.all([open(20270101), open(20270101), open(20270102)]);
  expect(visits.map((visit) => visit?.workId)).toEqual([1, 1, 2]);
  expect(visits[0]).toMatchObject({ shopId: 5, workDate: 20270101, shopName: 'S', workStatus: 1, shopConfig: '{}' });
  expect(visits[1]?.guiid).toBe(visits[0]?.guiid);
  expect(await checkAddWork(newVisit(null, 20270101))).toMatchObject({ shopId: 0, workId: 3 });
});

test.each([
  ['of its own', 20270101, 20270101],
  ['today, without one', null, TODAY],
])('a store is visited on the day %s', async (_, auditDate, workDate) => {
  expect(await checkAddWork(newVisit({ shopId: 5, auditDate }))).toMatchObject({ workDate });
});

/**
 * `orderBy` is the negated shop number, so store 6 (-6) is listed before store 5 (-5).
 */
const store = (shopId: number, shopCode: string, shopName: string, more = {}) => ({
  shopId,
  shopCode,
  shopName,
  auditDate: 1,
  orderBy: -shopId,
  ...more,
});

test('the stores of a day with their marks', async () => {
  await Insert(storeList, [
    store(0, '1', 'Start'),
    store(0, 'Z', 'End'),
    store(5, 'HN1', 'Big C'),
    store(6, 'HCM_2', 'Lotte'),
    store(7, 'HN1', 'Other day', { auditDate: 2 }),
  ]);
  // Only the two plain marks count for store 5: the others belong to report 2 or to day 2.
  const mark = { reportId: 1, shopId: 5, photoDate: 1 };
  await Insert(photos, [mark, mark, { ...mark, reportId: 2 }, { ...mark, photoDate: 2 }]);
  const found = async (search: string) => (await getStoreList(search, 1)).map(({ id, finish }) => [id, finish]);
  expect(await found('')).toEqual([
    [6, 0],
    [5, 2],
  ]);
  expect(await found('big')).toEqual([[5, 2]]);
  // The underscore is searched as plain text, not as a wildcard, so it finds only the code HCM_2.
  expect(await found('_')).toEqual([[6, 0]]);
  expect(await found('1')).toEqual([[5, 2]]);
  expect((await getStoreListSO('', 1)).map(({ name }) => name)).toEqual(['Start', 'End', 'Big C', 'Lotte']);
});

// Locked means a whole multiple of `numberAtt`, but not zero: 3 % 2 leaves 1 and stays open, 4 % 2
// leaves 0 and locks.
test.each<[string | null, number, boolean]>([
  ['{"lockReport":1,"numberAtt":2}', 0, false],
  ['{"lockReport":1,"numberAtt":2}', 1, false],
  ['{"lockReport":"1","numberAtt":"2"}', 2, true],
  ['{"lockReport":1,"numberAtt":2}', 3, false],
  ['{"lockReport":1,"numberAtt":2}', 4, true],
  ['{"lockReport":1}', 2, false],
  ['{"numberAtt":2}', 2, false],
  [null, 2, false],
  ['no settings', 2, false],
])('reports of a store with %s and %i marks: locked is %s', async (config, count, locked) => {
  // With one mark of its own, counting either extra photo would give 2 and lock the store's
  // reports.
  const mark = { reportId: 1, shopId: 5, photoDate: 1, dataUpload: 0 };
  await Insert(photos, [...Array(count).fill(mark), { ...mark, shopId: 6 }, { ...mark, photoDate: 2 }]);
  expect(await checkLockReport({ shopId: 5, auditDate: 1, config })).toBe(locked);
  expect(await checkLockReport({ shopId: 5, workDate: 1, shopConfig: config })).toBe(locked);
});

test('the working day from its two rows', async () => {
  expect(await workingInfo()).toEqual({ isStartAction: true, isEndAction: true, isShow: false });
  await Insert(storeList, [store(1, '1', 'Start', { timeIn: 0 }), store(2, 'Z', 'End', { timeIn: 0, note: '' })]);
  expect(await workingInfo()).toMatchObject({ isStartAction: false, isEndAction: false, note: null, isShow: true });
  // `Number` turns the first text into a large number and the second into NaN. Neither is 0, so
  // both count as a start.
  for (const timeIn of ['20270101080000', '2027-01-01T08:00:00']) {
    await query("UPDATE storeList SET timeIn = ? WHERE shopCode = '1'", [timeIn]);
    expect(await workingInfo()).toMatchObject({
      isStartAction: true,
      isEndAction: false,
      start: { shopName: 'Start' },
    });
  }
});
