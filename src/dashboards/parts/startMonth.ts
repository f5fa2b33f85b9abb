import { monthOf } from '@/components/calendar/monthChoice';
import { dayjs, TODAY } from '@/core/format/dates';

/** The month in which the application was started. It does not change at midnight. */
export const startMonth = monthOf(dayjs(String(TODAY)).toDate());
