import { dayText } from '@/components/calendar/days';
import { ConvertDateFromInt, dayjs } from '@/core/format/dates';
import { isOn } from '@/core/format/read';

/** Converts a date of the server, in any of its formats, to "YYYY-MM-DD"; "" if there is none, also for 0. */
export const dayIn = (date: unknown) => dayText(dayjs(isOn(date, 0) ? null : String(date)));

/** Formats a day "YYYY-MM-DD" for the user. */
export const shownDay = (day: string) => ConvertDateFromInt(day, 'YYYY-MM-DD', 'DD/MM/YYYY');
