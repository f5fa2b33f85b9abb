import { dayjs, TODAY } from '@/core/format/dates';
import type { MessageRow } from '@/core/messages/store';

interface Kind {
  key: string;
  title: string;
  count: number;
  rows: MessageRow[];
}

const monthsKept = 3;

/** What the list shows: all that is unread, and what came in the last three months. */
export function isListed({ createdDate, seen }: MessageRow): boolean {
  const created = dayjs(createdDate);
  return seen !== 1 || !created.isValid() || !created.isBefore(dayjs().subtract(monthsKept, 'month'), 'day');
}

/** One tab for each kind of message, in the order of the rows. */
export const kindsOf = (rows: readonly MessageRow[]): Kind[] =>
  [...new Set(rows.map((row) => String(row.typeReport)))].map((kind) => {
    const own = rows.filter((row) => row.typeReport === kind);
    return { key: kind, title: kind, count: own.length, rows: own };
  });

/** The time of today's messages, the date of older ones. */
export function postedAt(createdDate: string | null): string {
  const created = dayjs(createdDate);
  return created.format(created.format('YYYYMMDD') === String(TODAY) ? 'HH:mm' : 'DD/MMM/YY');
}
