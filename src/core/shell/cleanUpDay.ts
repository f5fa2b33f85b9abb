import { dayjs } from '@/core/format/dates';
import type { Settings } from '../session/settings';

/** The day (YYYYMMDD) before which photos are deleted once the server has them; undefined while the clean-up is off. */
export function cleanUpDay(clean: Partial<Settings['cleanDataPhoto']> | undefined, now = dayjs()): string | undefined {
  if (clean?.isOpenClean !== true) return undefined;
  return now.subtract(clean.cleanFrom || 3, clean.isWeek ? 'weeks' : 'months').format('YYYYMMDD');
}
