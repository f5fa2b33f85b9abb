import { dayText } from '@/components/calendar/days';
import { ConvertDateFromInt, dayjs } from '@/core/format/dates';

/** Converts a date of the server, in any of its formats, to "YYYY-MM-DD"; "" if there is none. */
export const dayIn = (date: unknown) => dayText(dayjs(String(date ?? '')));

/** Formats a day "YYYY-MM-DD" for the user. */
export const shownDay = (day: string) => ConvertDateFromInt(day, 'YYYY-MM-DD', 'DD/MM/YYYY');
