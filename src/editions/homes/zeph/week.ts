import { dayjs } from '@/core/format/dates';
import { listIn, recordIn } from '@/core/format/read';
import { dataOf } from '@/core/request/dataOf';
import type { Cell } from '@/dashboards/parts/FigureTable';
import { keyValue } from '@/platform/keyValue';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';

/** A day with its plan and attendance. */
export interface ZephWeekDay {
  dayName?: Cell;
  /** "YYYY-MM-DD". */
  date?: string;
  target?: Cell;
  actual?: Cell;
  l1?: Cell;
  i?: Cell;
  l2?: Cell;
  o?: Cell;
}

const key = 'CALENDAR_DATA';

/** From 21 to 22 o'clock, the server evaluates the day. The saved week is shown then, whichever is requested. */
const restingHour = 21;

/** The week that is `pageNum` days away from `planDate`. Undefined when the server has not answered. */
export async function loadWeek(pageNum: number, planDate: string): Promise<ZephWeekDay[] | undefined> {
  const kept = listIn<ZephWeekDay>(recordIn(await keyValue.get(key))?.data);
  if (kept && dayjs().hour() === restingHour) return kept;
  const days = await dataOf<ZephWeekDay[]>((onDays) => DashboardAPI.ZephPLanbyWeekly({ pageNum, planDate }, onDays));
  // On a full phone, the week can be shown all the same.
  if (days) await keyValue.set(key, JSON.stringify({ data: days })).catch((error) => console.log(`${key}: ${error}`));
  return days;
}
