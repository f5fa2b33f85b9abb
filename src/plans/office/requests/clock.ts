import { getTimeDefault } from '@/components/calendar/office';

/** Formats minutes after midnight, or a length in minutes. */
export const timeOf = (minutes: number, form = 'HH:mm') => getTimeDefault().minute(minutes).format(form);

/** The minutes after midnight of a full date or of "HH:mm"; 0 if there is no time. */
export function minutesIn(time: string | null | undefined): number {
  const [, hours = 0, minutes = 0] = /(\d+):(\d+)/.exec(time ?? '') ?? [];
  return Number(hours) * 60 + Number(minutes);
}
