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

/** In this hour the server works out the day: the week that the phone has stays, whichever is asked for. */
const restingHour = 21;

/** The week that lies so many days from a day; nothing when the server has not answered. */
export async function loadWeek(pageNum: number, planDate: string): Promise<ZephWeekDay[] | undefined> {
  const kept = listIn<ZephWeekDay>(recordIn(await keyValue.get(key))?.data);
  if (kept && dayjs().hour() === restingHour) return kept;
  const days = await dataOf<ZephWeekDay[]>((onDays) => DashboardAPI.ZephPLanbyWeekly({ pageNum, planDate }, onDays));
  if (days) await keyValue.set(key, JSON.stringify({ data: days }));
  return days;
}
