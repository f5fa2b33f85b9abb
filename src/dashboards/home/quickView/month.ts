import type { Cell } from '../../parts/FigureTable';

/** How much of the month has passed: the percentage, the filled part of the bar and its colour. */
export function monthGone(day: number, days: number) {
  const color = day > 20 ? 'danger' : day > 12 ? 'warning' : 'success';
  // A bar of less than three days would not be seen, and a full one would hide its end.
  const filled = Math.min(93, (Math.max(day, 3) / days) * 100);
  return { percent: (day / days) * 100, filled, color } as const;
}

/** The colour that shows whether a target keeps up with the month. */
export function paceOf(percent: Cell, gone: number) {
  const reached = Number.parseFloat(String(percent));
  if (Number.isNaN(reached)) return 'primary';
  return gone >= reached ? 'danger' : 'success';
}
