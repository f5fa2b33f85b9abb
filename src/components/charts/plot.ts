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

/** The bars of one place, `width` wide: side by side, or on top of each other. */
export function barsAt(series: readonly Series[], place: number, width: number, stacked: boolean): Bar[] {
  const columns = stacked ? 1 : series.length;
  const barWidth = Math.min(40, (width * 0.8) / columns);
  const left = (place + 0.5) * width - (barWidth * columns) / 2;
  let base = 0;
  return series.map((one, index) => {
    const value = valueAt(one, place);
    const bar = { series: one, value, base, x: left + (stacked ? 0 : index * barWidth), width: barWidth - 2 };
    if (stacked) base += value;
    return bar;
  });
}

/** Width of a place in which no value runs into the next one; `letters` is their size. */
export function leastWidth(bars: readonly Series[], line: Series | undefined, stacked: boolean, letters: number) {
  const room = (series: Series) =>
    Math.max(0, ...series.values.map((value) => written(value ?? 0, series).length)) * letters * 0.62 + 6;
  const bar = Math.max(16, ...bars.map(room));
  return Math.max((bar * (stacked ? 1 : bars.length)) / 0.8, line ? room(line) + 4 : 0);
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
