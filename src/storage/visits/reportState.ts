import { listeners } from '@/platform/listeners';
import type { Database, Statement } from '@/platform/sqlite';
import { query, Store } from '../database';
import { insertMissing, matches, valuesOf, write } from '../database/rows';
import { nameOf, type ReportOfDay } from '../send/underway';
import { reportState } from '../tables';

// A report is done when nothing of it waits on the phone, whatever the server's task list says.

const rowOf = ({ shopId, reportId, workDate }: ReportOfDay) => ({ shopId, reportId, reportDate: workDate });
const key = ['shopId', 'reportId', 'reportDate'];

function changing(report: ReportOfDay, sets: string, when = ''): Statement[] {
  const row = rowOf(report);
  const update = { sql: `UPDATE reportState SET ${sets} WHERE ${matches(key)} ${when}`, params: valuesOf(row) };
  return [insertMissing(reportState, row, row), update];
}
const change = (...what: Parameters<typeof changing>) => write(reportState, () => changing(...what));

/** The reports of each file that have noted an entry since their last departure. */
const noted = new WeakMap<Database, Set<string>>();

async function notedNow() {
  const database = await Store();
  const reports = noted.get(database) ?? new Set();
  noted.set(database, reports);
  return reports;
}

export const notingEntry = (report: ReportOfDay) => changing(report, 'changed = 1');

/** Something was entered. At every keystroke: only the first after a send costs a write. */
export async function noteEntry(report: ReportOfDay): Promise<void> {
  const reports = await notedNow();
  const name = nameOf(report);
  if (reports.has(name)) return;
  reports.add(name);
  const { err } = await write(reportState, () => notingEntry(report));
  if (err) reports.delete(name);
}

/** A send takes what is entered by now; what is entered from here on waits for the next one. */
export async function noteDeparture(report: ReportOfDay): Promise<void> {
  (await notedNow()).delete(nameOf(report));
  await change(report, 'carried = 1, changed = 0', 'AND 1 IN (changed, carried)');
}
/** The server does not have what left. */
export const noteReturn = (report: ReportOfDay) => change(report, 'changed = 1, carried = 0', 'AND carried = 1');
export const notingAcceptance = (report: ReportOfDay) => changing(report, 'carried = 0, asked = 0');

/** What was entered is gone from the phone, so nothing waits. */
export async function forgetEntries(report: ReportOfDay): Promise<void> {
  (await notedNow()).delete(nameOf(report));
  await change(report, 'changed = 0, carried = 0');
}

/** A manager has asked for a report: who shows one looks again. */
export const requests = listeners<void>();
/** A manager wants the report again: it is open until it is sent once more. */
export async function noteRequest(report: ReportOfDay): Promise<void> {
  await change(report, 'asked = 1');
  requests.tell();
}

async function isNoted(report: ReportOfDay, which: string): Promise<boolean> {
  const found = await query(`SELECT 1 FROM reportState WHERE ${matches(key)} AND ${which}`, valuesOf(rowOf(report)));
  return found.length > 0;
}
export const isAskedAgain = (report: ReportOfDay) => isNoted(report, 'asked = 1');
/** It has left, and no answer came: the server may have it all the same. */
export const mayHaveArrived = (report: ReportOfDay) => isNoted(report, 'carried = 1');
/** All such reports of a store's day. */
export const unanswered = ({ shopId, workDate }: ReportOfDay) =>
  query<ReportOfDay>(
    `SELECT shopId, reportId, reportDate AS workDate FROM reportState
     WHERE shopId = ? AND reportDate = ? AND carried = 1`,
    valuesOf([shopId, workDate]),
  );
/** Something was entered that the server does not have. */
export const hasEntries = (report: ReportOfDay) => isNoted(report, '1 IN (changed, carried)');

/** SQL: something of the report waits; the three are expressions. Evidence of a sale goes by itself. */
export const waiting = (shopId: string, reportId: string, day: string) => `(
  EXISTS (SELECT 1 FROM photos WHERE photoDate = ${day} AND photos.shopId = ${shopId} AND photos.reportId = ${reportId}
    AND dataUpload IS NOT 1 AND photoDesc IS NOT 'VERIFY')
  OR EXISTS (SELECT 1 FROM reportState AS state WHERE reportDate = ${day} AND state.shopId = ${shopId}
    AND state.reportId = ${reportId} AND 1 IN (changed, carried)))`;

/**
 * The server has accepted the report, no manager wants it again, and nothing came in since. Reports of a visit share
 * rows, so these can't tell it.
 */
export const isAccepted = (report: ReportOfDay) =>
  isNoted(report, `asked = 0 AND NOT ${waiting('reportState.shopId', 'reportState.reportId', 'reportDate')}`);
