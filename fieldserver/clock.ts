import { AsyncLocalStorage } from 'node:async_hooks';

/** By how many milliseconds the server's clock is ahead of the machine's. */
const ahead = new AsyncLocalStorage<number>();

/** Runs a function with a clock that is ahead. Servers that it starts keep that clock. */
export const withClock = <Result>(milliseconds: number, run: () => Result) => ahead.run(milliseconds, run);

export const now = () => Date.now() + (ahead.getStore() ?? 0);

/** The server uses the time of Vietnam, whatever the machine's time zone is. */
const zone = 7 * 60 * 60 * 1000;

/** "YYYY-MM-DD HH:mm:ss" in Vietnam. */
export const timeText = (moment = now()) => new Date(moment + zone).toISOString().slice(0, 19).replace('T', ' ');

/** YYYYMMDDHHmmss. */
export const timeNumber = (moment = now()) => Number(timeText(moment).replaceAll(/\D/g, ''));

/** YYYYMMDD, `days` from today. */
export const dayNumber = (days = 0) => Math.floor(timeNumber(now() + days * 86_400_000) / 1_000_000);

/** The day as "YYYY-MM-DD". */
export const dayText = (day: number) => String(day).replace(/(....)(..)(..)/, '$1-$2-$3');

/** The day as "DD/MM/YYYY". */
export const shownDay = (day: number) => String(day).replace(/(....)(..)(..)/, '$3/$2/$1');

/** A length of time as "H:mm". */
export const hoursText = (minutes: number) => `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;

/** The minutes since midnight of a time that begins with "HH:mm". */
export const minuteOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5));

/** The last months, the current one first. */
export const lastMonths = (count: number) => {
  const [year, month] = [Number(String(dayNumber()).slice(0, 4)), Number(String(dayNumber()).slice(4, 6))];
  return Array.from({ length: count }, (_, back) => {
    const day = new Date(Date.UTC(year, month - 1 - back, 1));
    return { year: day.getUTCFullYear(), month: day.getUTCMonth() + 1 };
  });
};
