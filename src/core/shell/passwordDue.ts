import { dayjs } from '@/core/format/dates';

/**
 * Whether to ask the employee for a new password: from five days before the old one expires, unless they put it off
 * today.
 */
export function passwordDue(nextDatePassWord: number | undefined, putOff: string | null, now = dayjs()): boolean {
  if (!nextDatePassWord || putOff === now.format('YYYYMMDD')) return false;
  return nextDatePassWord <= Number(now.add(5, 'days').format('YYYYMMDD'));
}
