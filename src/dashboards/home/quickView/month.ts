import type { Cell } from '../../parts/FigureTable';

/** How much of a month has gone on a day: its bar and the words on it. */
export function monthGone(day: number, days: number) {
  const color = day > 20 ? 'danger' : day > 12 ? 'warning' : 'success';
  // A bar of less than three days would not be seen, and a full one would hide its end.
  const filled = Math.min(93, (Math.max(day, 3) / days) * 100);
  return { percent: (day / days) * 100, filled, color } as const;
}

/** Whether a target keeps up with the month. */
export function paceOf(percent: Cell, gone: number) {
  const reached = Number.parseFloat(String(percent));
  if (Number.isNaN(reached)) return 'primary';
  return gone >= reached ? 'danger' : 'success';
}
