import { dayjs } from '@/core/format/dates';

/** The employee is asked for a new password in its last five days and after them, unless he put it off today. */
export function passwordDue(nextDatePassWord: number | undefined, putOff: string | null, now = dayjs()): boolean {
  if (!nextDatePassWord || putOff === now.format('YYYYMMDD')) return false;
  return nextDatePassWord <= Number(now.add(5, 'days').format('YYYYMMDD'));
}
