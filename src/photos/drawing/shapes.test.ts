import { type Drawing, drag, emptyDrawing, finished, grab, type Point, release, type Tool, write } from './shapes';

const [reach, pen] = [20, 5];

/** Drags a finger from one point to another with a tool. */
function stroke(drawing: Drawing, tool: Tool, from: Point, to: Point) {
  return release(drag(grab(drawing, from, tool, reach, pen), to), reach);
}
const drawn = stroke(emptyDrawing, 'rectangle', [100, 100], [300, 200]);
const ends = ({ selected }: Drawing) => selected && [selected.from, selected.to];

test.each<[string, Point, Point, shapes: number, Point[] | undefined]>([
  [
    'beside the others begins a new shape',
    [500, 500],
    [600, 600],
    2,
    [
      [500, 500],
      [600, 600],
    ],
  ],
  [
    'inside a frame begins a new shape',
    [200, 150],
    [240, 170],
    2,
    [
      [200, 150],
      [240, 170],
    ],
  ],
  [
    'on an end pulls it',
    [305, 205],
    [405, 255],
    1,
    [
      [100, 100],
      [400, 250],
    ],
  ],
  [
    'on the line moves the shape',
    [200, 105],
    [210, 95],
    1,
    [
      [110, 90],
      [310, 190],
    ],
  ],
  ['that only taps beside the others selects nothing', [500, 500], [502, 501], 1, undefined],
])('a finger %s', (_, from, to, shapes, expected) => {
  const next = stroke(drawn, 'arrow', from, to);
  expect([next.shapes.length, ends(next)]).toEqual([shapes, expected]);
});

test('an ellipse is touched on its line only', () => {
  const ellipse = stroke(emptyDrawing, 'ellipse', [0, 0], [400, 200]);
  const unselected = { shapes: ellipse.shapes };
  expect(grab(unselected, [200, 3], 'line', reach, pen).held?.part).toBe('whole');
  expect(grab(unselected, [200, 100], 'line', reach, pen).shapes).toHaveLength(2);
});

test('an empty text is removed', () => {
  const placed = stroke(emptyDrawing, 'text', [50, 50], [50, 50]);
  expect(finished(placed).shapes).toEqual([]);
  expect(finished(write(placed, 'Thiếu giá')).shapes).toMatchObject([{ text: 'Thiếu giá', from: [50, 50] }]);
});
