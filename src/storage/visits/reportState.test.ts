/*
 * Plays the steps of a report, such as entries, photos, a send and its acceptance, against the
 * fake database and asks the SQL of `waiting` whether something is still unsent. The steps of a
 * case run in order on one report. A second test follows a manager's request until acceptance
 * clears it.
 */
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { query, UpGradeDB } from '../database';
import { write } from '../database/rows';
import { InsertPhotosItem } from '../photos/photoWrites';
import { reportState } from '../tables';
import { isAskedAgain, noteDeparture, noteEntry, noteRequest, notingAcceptance, waiting } from './reportState';

// Each test has its own report, because the application remembers which reports have noted an entry.
let report = { shopId: 5, reportId: 0, workDate: 20270101 };
const accept = () => write(reportState, () => notingAcceptance(report));
/**
 * A function, because `report` is replaced before each test and the steps must read the current
 * one.
 */
const photo = () => ({ shopId: 5, reportId: report.reportId, photoDate: 20270101 });

const steps = {
  enter: () => noteEntry(report),
  leave: () => noteDeparture(report),
  accept,
  photo: () => InsertPhotosItem({ ...photo(), dataUpload: 0 }),
  'sent photo': () => InsertPhotosItem({ ...photo(), dataUpload: 1 }),
  evidence: () => InsertPhotosItem({ ...photo(), dataUpload: 0, photoDesc: 'VERIFY' }),
  'entry at another store': () => noteEntry({ ...report, shopId: 6 }),
  'entry of another day': () => noteEntry({ ...report, workDate: 20261231 }),
};

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
  report = { ...report, reportId: report.reportId + 1 };
});

// After enter, leave and enter, the row has both `carried` and `changed` at 1. Accepting clears
// only `carried`, so the second entry still waits. A departure without an entry sets no flag.
test.each<[steps: (keyof typeof steps)[], waits: 0 | 1]>([
  [[], 0],
  [['enter'], 1],
  [['enter', 'leave'], 1],
  [['enter', 'leave', 'accept'], 0],
  [['enter', 'leave', 'enter', 'accept'], 1],
  [['enter', 'leave', 'leave', 'accept'], 0],
  [['leave', 'accept'], 0],
  [['photo'], 1],
  [['sent photo', 'evidence', 'entry at another store', 'entry of another day'], 0],
])('after %j a report waits: %s', async (taken, waits) => {
  for (const step of taken) await steps[step]();
  expect(await query(`SELECT ${waiting('5', String(report.reportId), '20270101')} AS waits`)).toEqual([{ waits }]);
});

test('a report that a manager asks for is open until it is sent once more', async () => {
  await noteRequest(report);
  expect([await isAskedAgain(report), await isAskedAgain({ ...report, shopId: 6 })]).toEqual([true, false]);
  await accept();
  expect(await isAskedAgain(report)).toBe(false);
});
