import { dayjs } from '@/core/format/dates';

/**
 * Whether the application has to restart after a return in another hour or on another day: screens and `TODAY` keep
 * what they read at the start.
 */
export const isOutdated = (left: Date, now = dayjs()) => !now.isSame(left, 'hour');
