import type { MonthChoice } from '@/components/calendar/monthChoice';
import { listIn } from '@/core/format/read';
import { statusOf } from '@/core/request/reply';
import { TimeSheetAPI } from '../TimeSheetAPI';

/** A label and its value, both in the server's words. */
export interface ReportLine {
  nameVN: string;
  colValue: string | number;
}

/** Loads the lines of a month. Undefined if the server refuses or does not answer. */
export async function ownLines({ year, month }: MonthChoice) {
  const reply = await TimeSheetAPI.ReportTimeSheet(`${year}-${String(month).padStart(2, '0')}-01`);
  return statusOf(reply) === 200 ? (listIn<ReportLine>(reply.data) ?? []) : undefined;
}
