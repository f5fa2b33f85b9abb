import { dayjs } from '@/core/format/dates';

/** Screens and `TODAY` hold what they read at the start: in another hour, or on another day, they start again. */
export const isOutdated = (left: Date, now = dayjs()) => !now.isSame(left, 'hour');
