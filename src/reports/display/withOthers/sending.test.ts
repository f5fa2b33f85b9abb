/*
 * Checks that a report counts as done only when both parts are accepted. Each case starts from a
 * fresh database with an open task, replaces fetch with two prepared answers and notes the stored
 * state just before each answer is given.
 */
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '@/storage/database';
import { display, displayCompetitor, taskList } from '@/storage/tables';
import { isAccepted, noteEntry } from '@/storage/visits/reportState';
import { sendBoth } from './sending';

jest.mock('@/core/overlay/dialogs');

const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };
/**
 * A pair: whether the visit is accepted, and whether exactly one task is marked as done.
 */
const done = async () => [
  await isAccepted(visit),
  (await query('SELECT 1 FROM taskList WHERE taskDone = 1')).length === 1,
];

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  await Insert(display, [{ workId: 7, productId: 1, quanity: 2 }]);
  await Insert(displayCompetitor, [{ workId: 7, divisionId: 2, quantity: 3 }]);
  await noteEntry(visit);
});

test.each([
  [200, 200, [true, true]],
  [400, 200, [false, false]],
  [200, 400, [false, false]],
])('with the answers %d and %d the report is done: %j', async (first, second, expected) => {
  // Each request takes the next answer, so the first goes to the own brand's part.
  const answers = [first, second];
  const before: unknown[] = [];
  globalThis.fetch = async () => {
    before.push(await done());
    return new Response(JSON.stringify({ status: answers.shift(), messeger: 'Đã gửi báo cáo' }));
  };
  // Two entries in `before` also prove that the second part goes out after a refused first one.
  await sendBoth({ own: [], others: [] }, visit);
  // If the application is closed between the two parts, the report is still open.
  expect(before).toEqual([
    [false, false],
    [false, false],
  ]);
  expect(await done()).toEqual(expected);
});
