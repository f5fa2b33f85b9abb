import { listeners } from '@/platform/listeners';
import type { Database, Statement } from '@/platform/sqlite';
import { query, Store } from '../database';
import { insertMissing, matches, valuesOf, write } from '../database/rows';
import { nameOf, type ReportOfDay } from '../send/underway';
import { reportState } from '../tables';

// A report is only done if nothing of it is unsent, whatever the server's task list says.

const rowOf = ({ shopId, reportId, workDate }: ReportOfDay) => ({ shopId, reportId, reportDate: workDate });
const key = ['shopId', 'reportId', 'reportDate'];

function changing(report: ReportOfDay, sets: string, when = ''): Statement[] {
  const row = rowOf(report);
  const update = { sql: `UPDATE reportState SET ${sets} WHERE ${matches(key)} ${when}`, params: valuesOf(row) };
  return [insertMissing(reportState, row, row), update];
}
const change = (...what: Parameters<typeof changing>) => write(reportState, () => changing(...what));

/** The reports of each database that have noted an entry since they were last sent. */
const noted = new WeakMap<Database, Set<string>>();

async function notedNow() {
  const database = await Store();
  const reports = noted.get(database) ?? new Set();
  noted.set(database, reports);
  return reports;
}

export const notingEntry = (report: ReportOfDay) => changing(report, 'changed = 1');

/** Notes that something was entered. Called at every keystroke, but only the first one after a send costs a write. */
export async function noteEntry(report: ReportOfDay): Promise<void> {
  const reports = await notedNow();
  const name = nameOf(report);
  if (reports.has(name)) return;
  reports.add(name);
  const { err } = await write(reportState, () => notingEntry(report));
  if (err) reports.delete(name);
}

/** Notes that a send takes all entries made so far. Later ones wait for the next send. */
export async function noteDeparture(report: ReportOfDay): Promise<void> {
  (await notedNow()).delete(nameOf(report));
  await change(report, 'carried = 1, changed = 0', 'AND 1 IN (changed, carried)');
}
/** Notes that the server does not have what was sent. */
export const noteReturn = (report: ReportOfDay) => change(report, 'changed = 1, carried = 0', 'AND carried = 1');
export const notingAcceptance = (report: ReportOfDay) => changing(report, 'carried = 0, asked = 0');

/** Notes that the entries are gone from the phone, so that none counts as unsent. */
export async function forgetEntries(report: ReportOfDay): Promise<void> {
  (await notedNow()).delete(nameOf(report));
  await change(report, 'changed = 0, carried = 0');
}

/** Tells open reports to check their state, because a manager has asked for a report. */
export const requests = listeners<void>();
/** Notes that a manager wants the report again. It is open until it is sent once more. */
export async function noteRequest(report: ReportOfDay): Promise<void> {
  await change(report, 'asked = 1');
  requests.tell();
}

async function isNoted(report: ReportOfDay, which: string): Promise<boolean> {
  const found = await query(`SELECT 1 FROM reportState WHERE ${matches(key)} AND ${which}`, valuesOf(rowOf(report)));
  return found.length > 0;
}
export const isAskedAgain = (report: ReportOfDay) => isNoted(report, 'asked = 1');
/** Whether a send of the report got no answer, so that the server may have it. */
export const mayHaveArrived = (report: ReportOfDay) => isNoted(report, 'carried = 1');
/** The reports of a store's day of which a send got no answer. */
export const unanswered = ({ shopId, workDate }: ReportOfDay) =>
  query<ReportOfDay>(
    `SELECT shopId, reportId, reportDate AS workDate FROM reportState
     WHERE shopId = ? AND reportDate = ? AND carried = 1`,
    valuesOf([shopId, workDate]),
  );
/** Whether there are entries that the server may not have. */
export const hasEntries = (report: ReportOfDay) => isNoted(report, '1 IN (changed, carried)');

/**
 * A SQL condition: something of the report is unsent. The parameters are SQL expressions. Verification photos of a sale
 * don't count, because they are sent separately.
 */
export const waiting = (shopId: string, reportId: string, day: string) => `(
  EXISTS (SELECT 1 FROM photos WHERE photoDate = ${day} AND photos.shopId = ${shopId} AND photos.reportId = ${reportId}
    AND dataUpload IS NOT 1 AND photoDesc IS NOT 'VERIFY')
  OR EXISTS (SELECT 1 FROM reportState AS state WHERE reportDate = ${day} AND state.shopId = ${shopId}
    AND state.reportId = ${reportId} AND 1 IN (changed, carried)))`;

/**
 * Whether the server has accepted the report, no manager wants it again, and nothing was entered since. The rows can't
 * tell this, because the reports of a visit share them.
 */
export const isAccepted = (report: ReportOfDay) =>
  isNoted(report, `asked = 0 AND NOT ${waiting('reportState.shopId', 'reportState.reportId', 'reportDate')}`);
