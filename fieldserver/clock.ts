/** The server's clock tells the time of Vietnam, whatever the machine's own is. */
const zone = 7 * 60 * 60 * 1000;

/** "YYYY-MM-DD HH:mm:ss" in Vietnam. */
export const timeText = (moment = Date.now()) => new Date(moment + zone).toISOString().slice(0, 19).replace('T', ' ');

/** YYYYMMDDHHmmss. */
export const timeNumber = (moment = Date.now()) => Number(timeText(moment).replaceAll(/\D/g, ''));

/** YYYYMMDD, `days` from today. */
export const dayNumber = (days = 0) => Math.floor(timeNumber(Date.now() + days * 86_400_000) / 1_000_000);

/** The day as "YYYY-MM-DD". */
export const dayText = (day: number) => String(day).replace(/(....)(..)(..)/, '$1-$2-$3');
