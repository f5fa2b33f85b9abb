import { monthOf } from '@/components/calendar/monthChoice';
import { dayjs, TODAY } from '@/core/format/dates';

/** That in which the application was started: it does not move at midnight. */
export const startMonth = monthOf(dayjs(String(TODAY)).toDate());
