import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { statusOf } from '@/core/request/reply';
import { TimeSheetAPI } from '../TimeSheetAPI';
import type { DayEntry } from './monthRows';

/** A check-in (even type) or check-out (odd type) of the day. */
export interface DayMark {
  photoPath: string | null;
  attendantType: number | string;
  photoTime: string | null;
}

/** A day with the data for its confirmation. */
export interface DayRecord extends Pick<DayEntry, 'employeeId' | 'workDate' | 'color'> {
  employeeName?: string | null;
  shift?: string | null;
  ot?: number | string | null;
  /** JSON text of the marks. */
  photoList?: string | null;
}

/** Loads a day for its confirmation. Undefined if the server has none or does not answer. */
export async function dayRecord({ employeeId, workDate }: DayEntry) {
  const reply = await TimeSheetAPI.GetConfirmDay({ employeeId, workDate: dayjs(workDate).format('YYYYMMDD') });
  return statusOf(reply) === 200 ? listIn<DayRecord>(reply.data)?.[0] : undefined;
}
