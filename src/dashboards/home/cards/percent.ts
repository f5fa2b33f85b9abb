import type { Cell } from '../../parts/FigureTable';
import { filledBy } from '../../parts/ProgressPercent';

/** How much of a target is reached: the text of it, the part of the bar that it fills, and its colour in the palette. */
export function percentOf(actual: Cell, target: Cell) {
  const whole = Number(target) || 0;
  const percent = whole > 0 ? Math.round(((Number(actual) || 0) / whole) * 10_000) / 100 : 0;
  const text = whole > 0 ? (percent > 100 ? '100' : percent.toFixed(2)) : '0';
  const color = percent < 60 ? 'danger' : percent < 80 ? 'warning' : 'success';
  return { text: `${text} %`, filled: filledBy(percent), color } as const;
}
