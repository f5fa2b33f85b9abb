export type Point = readonly [x: number, y: number];

/** The tools by name, with their icons. */
export const tools = {
  line: 'arrow-left-right',
  arrow: 'arrow-top-right',
  rectangle: 'rectangle-outline',
  ellipse: 'ellipse-outline',
  text: 'format-text',
} as const;
export type Tool = keyof typeof tools;

/** In the pixels of the picture. A text begins at `from`. */
export interface Shape {
  id: number;
  tool: Tool;
  from: Point;
  to: Point;
  text: string;
}

export interface Drawing {
  shapes: Shape[];
  selected?: Shape;
  /** What the finger holds, and where it was last. */
  held?: { part: 'from' | 'to' | 'whole'; at: Point };
}

export const emptyDrawing: Drawing = { shapes: [] };

/** The thickness of a line. The sizes of texts and arrowheads depend on it. */
export const penOf = ({ width, height }: { width: number; height: number }) => Math.max(width, height) / 180;
export const textSize = (pen: number) => pen * 9;

const distance = ([x1, y1]: Point, [x2, y2]: Point) => Math.hypot(x2 - x1, y2 - y1);

function toSegment(point: Point, from: Point, to: Point) {
  const length = distance(from, to);
  if (!length) return distance(point, from);
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const along = ((point[0] - from[0]) * dx + (point[1] - from[1]) * dy) / length ** 2;
  const part = Math.min(1, Math.max(0, along));
  return distance(point, [from[0] + part * dx, from[1] + part * dy]);
}

/** How far a point is from the line that is drawn. */
function toOutline(point: Point, { tool, from, to, text }: Shape, pen: number): number {
  const [[x1, y1], [x2, y2]] = [from, to];
  switch (tool) {
    case 'line':
    case 'arrow':
      return toSegment(point, from, to);
    case 'rectangle': {
      const corners: Point[] = [from, [x2, y1], to, [x1, y2], from];
      return Math.min(...corners.slice(1).map((corner, side) => toSegment(point, corners[side] ?? from, corner)));
    }
    case 'ellipse': {
      const [rx, ry] = [Math.abs(x2 - x1) / 2 || 1, Math.abs(y2 - y1) / 2 || 1];
      const out = Math.hypot((point[0] - (x1 + x2) / 2) / rx, (point[1] - (y1 + y2) / 2) / ry);
      return Math.abs(out - 1) * Math.min(rx, ry);
    }
    case 'text': {
      const middle = y1 - textSize(pen) / 3;
      return toSegment(point, [x1, middle], [x1 + text.length * textSize(pen) * 0.55, middle]);
    }
  }
}

const put = (shapes: Shape[], shape: Shape) => [...shapes.filter(({ id }) => id !== shape.id), shape];

/** All shapes except texts that are empty. */
const settled = ({ shapes }: Drawing) => shapes.filter(({ tool, text }) => tool !== 'text' || text.trim());

/** Handles a touch: on an end of the selected shape, on any shape, or beside them, where a new shape begins. */
export function grab(drawing: Drawing, at: Point, tool: Tool, reach: number, pen: number): Drawing {
  const { selected } = drawing;
  if (selected && selected.tool !== 'text') {
    for (const part of ['to', 'from'] as const) {
      if (distance(at, selected[part]) < reach) return { ...drawing, held: { part, at } };
    }
  }
  const shapes = settled(drawing);
  const touched = shapes.findLast((shape) => toOutline(at, shape, pen) < reach);
  if (touched) return { shapes: put(shapes, touched), selected: touched, held: { part: 'whole', at } };
  const id = 1 + Math.max(0, ...shapes.map((shape) => shape.id));
  const begun: Shape = { id, tool, from: at, to: at, text: '' };
  return { shapes: [...shapes, begun], selected: begun, held: { part: tool === 'text' ? 'whole' : 'to', at } };
}

const change = (drawing: Drawing, changes: Partial<Shape>): Drawing => {
  if (!drawing.selected) return drawing;
  const selected = { ...drawing.selected, ...changes };
  return { ...drawing, shapes: put(drawing.shapes, selected), selected };
};

export function drag(drawing: Drawing, at: Point): Drawing {
  const { held, selected } = drawing;
  if (!held || !selected) return drawing;
  const moved = ([x, y]: Point): Point => [x + at[0] - held.at[0], y + at[1] - held.at[1]];
  const { from, to } = selected;
  const changes =
    held.part === 'whole' ? { from: moved(from), to: moved(to) } : { [held.part]: moved(selected[held.part]) };
  return change({ ...drawing, held: { ...held, at } }, changes);
}

/** Handles the end of a touch. A very small shape is removed, because it was only a tap beside the others. */
export function release({ shapes, selected }: Drawing, reach: number): Drawing {
  const tapped = selected && selected.tool !== 'text' && distance(selected.from, selected.to) < reach / 2;
  return tapped ? { shapes: shapes.filter((shape) => shape !== selected) } : { shapes, selected };
}

export const write = (drawing: Drawing, text: string) => change(drawing, { text });

export const removeSelected = ({ shapes, selected }: Drawing): Drawing => ({
  shapes: shapes.filter((shape) => shape !== selected),
});

export const finished = (drawing: Drawing): Drawing => ({ shapes: settled(drawing) });
