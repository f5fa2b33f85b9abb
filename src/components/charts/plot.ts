import { lineWidth } from '@/core/view/fitted';
import { written } from './texts';

export interface Series {
  label: string;
  color: string;
  /** One for each position on the x axis. */
  values: readonly (number | null | undefined)[];
  /** How its values are written, when not as plain numbers. */
  format?: (value: number) => string;
}

export interface Bar {
  series: Series;
  value: number;
  /** The sum of the values below it in a stack. */
  base: number;
  x: number;
  width: number;
}

const valueAt = (series: Series, index: number) => Math.max(0, series.values[index] ?? 0);
const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** Round figures for an axis from 0 to the greatest value or a little above. */
export function ticksOf(series: readonly Series[], places: number, stacked = false): number[] {
  const heights = Array.from({ length: places }, (_, index) => series.map((one) => valueAt(one, index)));
  const max = Math.max(...heights.map((values) => (stacked ? sum(values) : Math.max(0, ...values))), 0) || 1;
  const rough = max / 4;
  const power = 10 ** Math.floor(Math.log10(rough));
  const step = power * ([1, 2, 2.5, 5].find((factor) => factor * power >= rough) ?? 10);
  // A running sum would add up rounding errors.
  return Array.from({ length: Math.ceil(max / step - 1e-9) + 1 }, (_, index) => Number((index * step).toPrecision(12)));
}

/** The width that the longest value of a series needs at a font size. */
const roomOf = (series: Series, letterSize: number) =>
  Math.max(0, ...series.values.map((value) => lineWidth(written(value ?? 0, series)))) * letterSize + 4;

/** The maximum width of a bar. It grows with the longest value, which would otherwise overlap the next one. */
export const widestBar = (series: readonly Series[], letterSize: number) =>
  Math.max(40, ...series.map((one) => roomOf(one, letterSize)));

/** The bars of one position, which is `width` wide: side by side, or on top of each other. */
export function barsAt(
  series: readonly Series[],
  labelIndex: number,
  width: number,
  stacked: boolean,
  widest: number,
): Bar[] {
  const columns = stacked ? 1 : series.length;
  const barWidth = Math.min(widest, (width * 0.8) / columns);
  const left = (labelIndex + 0.5) * width - (barWidth * columns) / 2;
  let base = 0;
  return series.map((one, index) => {
    const value = valueAt(one, labelIndex);
    const bar = { series: one, value, base, x: left + (stacked ? 0 : index * barWidth), width: barWidth - 2 };
    if (stacked) base += value;
    return bar;
  });
}

/** The minimum width of a position at which no values overlap. */
export function leastWidth(bars: readonly Series[], line: Series | undefined, stacked: boolean, letterSize: number) {
  const columns = stacked ? 1 : bars.length;
  const texts = Math.max(...bars.map((one) => roomOf(one, letterSize)));
  // The value of a single bar may be wider than the bar.
  return Math.max(columns * 20, columns > 1 ? (columns * texts) / 0.8 : texts, line ? roomOf(line, letterSize) : 0);
}

/** The SVG path of a smooth line through the points. */
export const curve = (points: readonly { x: number; y: number }[]) =>
  points
    .map(({ x, y }, index) => {
      const before = points[index - 1];
      if (!before) return `M${x} ${y}`;
      const half = (before.x + x) / 2;
      return `C${half} ${before.y} ${half} ${y} ${x} ${y}`;
    })
    .join('');
