import { AsyncLocalStorage } from 'node:async_hooks';

/** How far the clock is ahead of the machine's. */
const ahead = new AsyncLocalStorage<number>();

/** Runs something by another clock, which also holds for every server that it starts. */
export const withClock = <Result>(milliseconds: number, run: () => Result) => ahead.run(milliseconds, run);

export const now = () => Date.now() + (ahead.getStore() ?? 0);

/** The server's clock tells the time of Vietnam, whatever the machine's own is. */
const zone = 7 * 60 * 60 * 1000;

/** "YYYY-MM-DD HH:mm:ss" in Vietnam. */
export const timeText = (moment = now()) => new Date(moment + zone).toISOString().slice(0, 19).replace('T', ' ');

/** YYYYMMDDHHmmss. */
export const timeNumber = (moment = now()) => Number(timeText(moment).replaceAll(/\D/g, ''));

/** YYYYMMDD, `days` from today. */
export const dayNumber = (days = 0) => Math.floor(timeNumber(now() + days * 86_400_000) / 1_000_000);

/** The day as "YYYY-MM-DD". */
export const dayText = (day: number) => String(day).replace(/(....)(..)(..)/, '$1-$2-$3');

/** The same as people write it: "DD/MM/YYYY". */
export const shownDay = (day: number) => String(day).replace(/(....)(..)(..)/, '$3/$2/$1');
