import { getTimeDefault } from '@/components/calendar/office';

/** Minutes after midnight as a time of day; a length is told in the same way. */
export const timeOf = (minutes: number, form = 'HH:mm') => getTimeDefault().minute(minutes).format(form);

/** The minutes after midnight of a moment, or of "HH:mm"; 0 when there is none. */
export function minutesIn(time: string | null | undefined): number {
  const [, hours = 0, minutes = 0] = /(\d+):(\d+)/.exec(time ?? '') ?? [];
  return Number(hours) * 60 + Number(minutes);
}
