import { dayText } from '@/components/calendar/days';
import { ConvertDateFromInt, dayjs } from '@/core/format/dates';

/** A day of the server, in whichever form, as "YYYY-MM-DD"; "" for none. */
export const dayIn = (date: unknown) => dayText(dayjs(String(date ?? '')));

/** The same as the user reads it. */
export const shownDay = (day: string) => ConvertDateFromInt(day, 'YYYY-MM-DD', 'DD/MM/YYYY');
