import type { Palette } from '@/Themes/palettes';
import { hasEntry, type Request, type ShownRow } from './rows';

/** The colour of a decision. */
export function colorStatus(decision: unknown): keyof Palette {
  if (Number(decision) === 1) return 'helper';
  if (Number(decision) < 0) return 'danger';
  return Number(decision) === 3 ? 'rejection' : 'dark';
}

interface Status {
  text: string;
  color: keyof Palette;
}

/** The decision on each request, and a truthy value if there is a request. */
const asked: Record<Request, (row: ShownRow['known']) => [decision: unknown, what: unknown]> = {
  shift: ({ confirmShift, shiftChange }) => [confirmShift, shiftChange],
  late: ({ confirmLate, timeLate }) => [confirmLate, Number(timeLate)],
  earlier: ({ confirmEarlier, timeEarlier }) => [confirmEarlier, Number(timeEarlier)],
};

/**
 * The state of a request: unsent if the user has changed it, otherwise that on the server; undefined without a request.
 */
export function statusOf({ known, entry }: ShownRow, request: Request): Status | undefined {
  if (hasEntry(known, entry, request)) return { text: 'Chưa gửi', color: 'warning' };
  const [decision, what] = asked[request](known);
  if (!what) return;
  const text = Number(decision) === 1 ? 'Đã duyệt' : Number(decision) < 0 ? 'Từ chối' : 'Chờ duyệt';
  return { text, color: colorStatus(decision) };
}
