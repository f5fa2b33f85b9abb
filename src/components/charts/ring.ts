// Geometry of a ring cut into slices; a turn of 1 is the whole circle, from the top clockwise.
export interface Cut {
  path: string;
  /** The turn at the middle of the slice. */
  middle: number;
}

/** The point in a direction, at a distance from the centre. */
export function at(turn: number, distance: number): [x: number, y: number] {
  const angle = (turn - 0.25) * 2 * Math.PI;
  return [distance * Math.cos(angle), distance * Math.sin(angle)];
}

/** Slices around the point 0 0, `gap` points apart. */
export function cuts(values: readonly number[], radius: number, hole: number, start: number, gap: number): Cut[] {
  const total = values.reduce((sum, value) => sum + value, 0);
  const aside = values.filter((value) => value > 0).length > 1 ? gap / radius / 4 / Math.PI : 0;
  let turn = start;
  return values.map((value) => {
    const from = turn;
    turn += value / total;
    return { path: slice(from + aside, turn - aside, radius, radius * hole), middle: (from + turn) / 2 };
  });
}

function slice(from: number, to: number, outer: number, inner: number): string {
  if (to <= from) return '';
  // An arc that ends where it starts would vanish.
  const end = Math.min(to, from + 0.99999);
  const large = end - from > 0.5 ? 1 : 0;
  const [a, b, c, d] = [at(from, outer), at(end, outer), at(end, inner), at(from, inner)];
  return `M${a}A${outer} ${outer} 0 ${large} 1 ${b}L${c}A${inner} ${inner} 0 ${large} 0 ${d}Z`;
}

/** Returns the index of the slice at a point, given relative to the centre. */
export function sliceAt(x: number, y: number, values: readonly number[], start: number): number {
  const total = values.reduce((sum, value) => sum + value, 0);
  const turn = Math.atan2(y, x) / 2 / Math.PI + 0.25 - start;
  let rest = (turn - Math.floor(turn)) * total;
  return values.findIndex((value) => {
    rest -= value;
    return rest < 0;
  });
}

export interface Label {
  /** The end of the text that is nearest to the ring. */
  x: number;
  y: number;
  /** Where the line to it leaves the ring. */
  from: readonly [number, number];
  right: boolean;
}

/**
 * Positions of texts beside the ring. On each side they are at least `height` apart. A text that would go beyond `edge`
 * starts further in, above or below the ring.
 */
export function labelsAround(
  middles: readonly number[],
  radius: number,
  height: number,
  widths: readonly number[],
  edge: number,
): Label[] {
  const labels = middles.map((middle, index) => {
    const [x, y] = at(middle, radius + 12);
    const begin = Math.min(Math.abs(x), edge - (widths[index] ?? 0));
    const ring = Math.sqrt(Math.max(0, radius ** 2 - begin ** 2));
    const away = begin < Math.abs(x) ? Math.max(Math.abs(y), ring + height) : Math.abs(y);
    return {
      x: x < 0 ? -begin : begin,
      y: y < 0 ? -away : away,
      from: at(middle, radius + 2),
      right: x >= 0,
    };
  });
  for (const right of [true, false]) {
    let free = -Infinity;
    for (const label of labels.filter((one) => one.right === right).sort((a, b) => a.y - b.y)) {
      label.y = Math.max(label.y, free);
      free = label.y + height;
    }
  }
  return labels;
}
