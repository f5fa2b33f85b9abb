import type { Rosette } from '@/editions/config/editions';

const frames = 90;
const centre = 100;
const fixed = (k: unknown) => ({ a: 0, k });
const soft = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };
const even = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };

/** From one value to another and back. */
const breath = (from: number[], to: number[]) => ({
  a: 1,
  k: [
    { t: 0, s: from, ...soft },
    { t: frames / 2, s: to, ...soft },
    { t: frames, s: from },
  ],
});

function petal({ count, width, length, distance, lean = 0 }: Rosette, index: number) {
  const turn = (360 / count) * index;
  const at = (reach: number) => {
    const angle = (turn * Math.PI) / 180;
    return [reach * Math.sin(angle), -reach * Math.cos(angle)];
  };
  return {
    ty: 'gr',
    it: [
      { ty: 'el', p: fixed([0, 0]), s: fixed([width, length]) },
      // The colour that the player replaces.
      { ty: 'fl', c: fixed([1, 0, 1, 1]), o: fixed(100), r: 1 },
      {
        ty: 'tr',
        p: breath(at(distance * 0.82), at(distance)),
        a: fixed([0, 0]),
        s: fixed([100, 100]),
        r: fixed(turn + lean),
        o: fixed(Math.round(30 + 60 / count)),
      },
    ],
  };
}

/** A JSON animation: the rosette opens and closes while it turns to its next petal; `speed` 1 takes three seconds. */
export function rosetteAnimation(rosette: Rosette, speed = 1): object {
  const turn = {
    a: 1,
    k: [
      { t: 0, s: [0], ...even },
      { t: frames, s: [360 / rosette.count] },
    ],
  };
  const layer = {
    ddd: 0,
    ind: 1,
    ty: 4,
    nm: 'rosette',
    ks: { o: fixed(100), r: turn, p: fixed([centre, centre, 0]), a: fixed([0, 0, 0]), s: fixed([100, 100, 100]) },
    ip: 0,
    op: frames,
    st: 0,
    bm: 0,
    shapes: Array.from({ length: rosette.count }, (_, index) => petal(rosette, index)),
  };
  const size = { w: 2 * centre, h: 2 * centre };
  return { v: '5.7.0', fr: 30 * speed, ip: 0, op: frames, ...size, nm: 'rosette', ddd: 0, assets: [], layers: [layer] };
}
