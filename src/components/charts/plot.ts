import { lineWidth } from '@/core/view/fitted';
import { written } from './texts';

export interface Series {
  label: string;
  color: string;
  /** One for each place of the chart. */
  values: readonly (number | null | undefined)[];
  /** How its values are written, when not as plain numbers. */
  format?: (value: number) => string;
}

export interface Bar {
  series: Series;
  value: number;
  /** What lies under it in a stack. */
  base: number;
  x: number;
  width: number;
}

const valueAt = (series: Series, place: number) => Math.max(0, series.values[place] ?? 0);
const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** Round figures for an axis from 0 to the greatest value or a little above. */
export function ticksOf(series: readonly Series[], places: number, stacked = false): number[] {
  const heights = Array.from({ length: places }, (_, place) => series.map((one) => valueAt(one, place)));
  const max = Math.max(...heights.map((values) => (stacked ? sum(values) : Math.max(0, ...values))), 0) || 1;
  const rough = max / 4;
  const power = 10 ** Math.floor(Math.log10(rough));
  const step = power * ([1, 2, 2.5, 5].find((factor) => factor * power >= rough) ?? 10);
  // Not a running sum, which would gather fractions.
  return Array.from({ length: Math.ceil(max / step - 1e-9) + 1 }, (_, index) => Number((index * step).toPrecision(12)));
}

/** Width of what a series writes in letters of a size. */
const roomOf = (series: Series, letterSize: number) =>
  Math.max(0, ...series.values.map((value) => lineWidth(written(value ?? 0, series)))) * letterSize + 4;

/** How wide bars grow where there is room: as far as what they write, which would run into the next one. */
export const widestBar = (series: readonly Series[], letterSize: number) =>
  Math.max(40, ...series.map((one) => roomOf(one, letterSize)));

/** The bars of one place, `width` wide: side by side, or on top of each other. */
export function barsAt(
  series: readonly Series[],
  place: number,
  width: number,
  stacked: boolean,
  widest: number,
): Bar[] {
  const columns = stacked ? 1 : series.length;
  const barWidth = Math.min(widest, (width * 0.8) / columns);
  const left = (place + 0.5) * width - (barWidth * columns) / 2;
  let base = 0;
  return series.map((one, index) => {
    const value = valueAt(one, place);
    const bar = { series: one, value, base, x: left + (stacked ? 0 : index * barWidth), width: barWidth - 2 };
    if (stacked) base += value;
    return bar;
  });
}

/** Width of a place in which no value runs into the next one. */
export function leastWidth(bars: readonly Series[], line: Series | undefined, stacked: boolean, letterSize: number) {
  const columns = stacked ? 1 : bars.length;
  const texts = Math.max(...bars.map((one) => roomOf(one, letterSize)));
  // A value alone may stand out on both sides of its bar.
  return Math.max(columns * 20, columns > 1 ? (columns * texts) / 0.8 : texts, line ? roomOf(line, letterSize) : 0);
}

/** A line through points that rises and falls smoothly. */
export const curve = (points: readonly { x: number; y: number }[]) =>
  points
    .map(({ x, y }, index) => {
      const before = points[index - 1];
      if (!before) return `M${x} ${y}`;
      const half = (before.x + x) / 2;
      return `C${half} ${before.y} ${half} ${y} ${x} ${y}`;
    })
    .join('');
