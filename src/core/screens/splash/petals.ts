/** A ring of equal petals, in points of a square of 200. */
export interface Petals {
  count: number;
  width: number;
  length: number;
  /** From the centre to the middle of a petal. */
  distance: number;
  /** Degrees by which each petal leans. */
  lean?: number;
}

const frames = 90;
const samples = 12;
const fixed = (k: unknown) => ({ a: 0, k });
const centre = 100;
const linear = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };

/** Rises and falls once a round; each petal is a step behind the one before it. */
function wave(phase: number, low: number, high: number, times: number) {
  const at = (sample: number) => {
    const part = (1 - Math.cos(2 * Math.PI * (sample / samples - phase))) / 2;
    const value = Math.round(low + (high - low) * part);
    return { t: (sample * frames) / samples, s: new Array(times).fill(value), ...linear };
  };
  return { a: 1, k: Array.from({ length: samples + 1 }, (_, sample) => at(sample)) };
}

function petal({ count, width, length, distance, lean = 0 }: Petals, index: number) {
  const turn = (360 / count) * index;
  const angle = (turn * Math.PI) / 180;
  const place = [centre + distance * Math.sin(angle), centre - distance * Math.cos(angle)];
  return {
    ty: 'gr',
    it: [
      { ty: 'rc', p: fixed([0, 0]), s: fixed([width, length]), r: fixed(Math.min(width, length) / 2) },
      // The colour that the player replaces.
      { ty: 'fl', c: fixed([1, 0, 1, 1]), o: fixed(100), r: 1 },
      {
        ty: 'tr',
        p: fixed(place),
        a: fixed([0, 0]),
        s: wave(index / count, 70, 100, 2),
        r: fixed(turn + lean),
        o: wave(index / count, 30, 100, 1),
      },
    ],
  };
}

/** A JSON animation in which light runs around the ring; `speed` 1 takes three seconds a round. */
export function ringOf(petals: Petals, speed = 1): object {
  const layer = {
    ddd: 0,
    ind: 1,
    ty: 4,
    nm: 'ring',
    ks: { o: fixed(100), r: fixed(0), p: fixed([0, 0, 0]), a: fixed([0, 0, 0]), s: fixed([100, 100, 100]) },
    ip: 0,
    op: frames,
    st: 0,
    bm: 0,
    shapes: Array.from({ length: petals.count }, (_, index) => petal(petals, index)),
  };
  const size = { w: 2 * centre, h: 2 * centre };
  return { v: '5.7.0', fr: 30 * speed, ip: 0, op: frames, ...size, nm: 'ring', ddd: 0, assets: [], layers: [layer] };
}
