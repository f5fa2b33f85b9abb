import dayjs from 'dayjs';
import calendar from 'dayjs/plugin/calendar';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import isoWeek from 'dayjs/plugin/isoWeek';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import 'dayjs/locale/vi';

dayjs.extend(calendar);
dayjs.extend(customParseFormat);
dayjs.extend(isoWeek);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);
// Format an invalid date as "" instead of "Invalid Date".
dayjs.extend((_, { prototype }) => {
  const { format } = prototype;
  prototype.format = function (template) {
    return this.isValid() ? format.call(this, template) : '';
  };
});
dayjs.locale('vi');

/** Import dayjs from here: this one has the Vietnamese locale and the plugins. */
export { dayjs };

/** Today as YYYYMMDD, at the moment of the call. */
export const today = () => Number(dayjs().format('YYYYMMDD'));

/** The day on which the application was started, as YYYYMMDD; it does not move at midnight. */
export const TODAY = today();
/** The time of day at which the application was started, "HH:mm". */
export const START_TIME = dayjs().format('HH:mm');

/** Converts a date from one format to another; "" for an invalid date. */
export const ConvertDateFromInt = (value: number | string | null | undefined, from: string, to: string) =>
  dayjs(String(value), from).format(to);

/** A date YYYYMMDD as DD/MM/YYYY. */
export const DateFromInt = (date: number | string | null | undefined) =>
  ConvertDateFromInt(date, 'YYYYMMDD', 'DD/MM/YYYY');

/** The weekday without "next week" or "last week", because such a day may be in the current week. */
const weekday = 'dddd DD/MM [lúc] HH:mm';
const spoken = {
  sameDay: '[Hôm nay lúc] HH:mm',
  nextDay: '[Ngày mai lúc] HH:mm',
  nextWeek: weekday,
  lastDay: '[Hôm qua lúc] HH:mm',
  lastWeek: weekday,
  sameElse: 'DD/MM/YYYY',
};

/** A moment as people say it: "Hôm qua lúc 08:30"; the date when it is more than a week away. */
export const calendarTime = (moment: string | null | undefined) => dayjs(moment ?? null).calendar(undefined, spoken);

/** A duration as 1h:2'. */
export const ConvertSecondToTime = (seconds: number) =>
  `${Math.floor(seconds / 3600)}h:${Math.floor((seconds % 3600) / 60)}'`;

/** A report is open to changes on its own day, until it is sent. */
export const checkDateReport = (workDate: number | null | undefined, status: number | null | undefined) =>
  workDate === today() && status === 0;

/** January is month 1. */
export const getDaysInMonth = (year: number, month: number) => new Date(year, month, 0).getDate();
