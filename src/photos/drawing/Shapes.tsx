/*
 * Renders the shapes of a drawing as SVG, both for the live canvas and for the picture that is
 * sent. Each shape is drawn twice by `Outline`, first wide and light, then narrower and red on
 * top. The line widths, letters and arrow heads all follow from `penOf`, so they depend on the
 * picture's size, not the screen's.
 */
import { Circle, Ellipse, G, Path, Rect, Text } from 'react-native-svg';
import { type Point, penOf, type Shape, textSize } from './shapes';

/** Red with a light edge stands out from every background. */
const [ink, edge] = ['#e3170a', '#ffffff'];

interface Props {
  /**
   * Later shapes cover earlier ones.
   */
  shapes: Shape[];
  /** This shape shows the ends by which the user can drag it. */
  selected?: Shape;
  picture: { width: number; height: number };
}

/** The drawn shapes, in the pixels of the picture. */
export function Shapes({ shapes, selected, picture }: Props) {
  // With a pen of 10, the light stroke is 20 wide and shows 5 on each side of the red one.
  const pen = penOf(picture);
  return (
    <>
      {shapes.map((shape) => (
        <G key={shape.id}>
          <Outline shape={shape} pen={pen} color={edge} width={pen * 2} />
          <Outline shape={shape} pen={pen} color={ink} width={pen} />
        </G>
      ))}
      {selected &&
        selected.tool !== 'text' &&
        [selected.from, selected.to].map(([x, y], end) => (
          <Circle key={end ? 'to' : 'from'} cx={x} cy={y} r={pen * 2.5} fill={edge} stroke={ink} strokeWidth={pen} />
        ))}
    </>
  );
}

interface OutlineProps {
  shape: Shape;
  pen: number;
  color: string;
  width: number;
}

function Outline({ shape: { tool, from, to, text }, pen, color, width }: OutlineProps) {
  const [[x1, y1], [x2, y2]] = [from, to];
  const line = {
    stroke: color,
    strokeWidth: width,
    fill: 'none',
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  switch (tool) {
    // The user may drag in any direction: from (300, 200) to (100, 50) must give a corner at (100,
    // 50) and a size of 200 by 150, never a negative one.
    case 'rectangle':
      return (
        <Rect
          {...line}
          x={Math.min(x1, x2)}
          y={Math.min(y1, y2)}
          width={Math.abs(x2 - x1)}
          height={Math.abs(y2 - y1)}
        />
      );
    case 'ellipse':
      return (
        <Ellipse
          {...line}
          cx={(x1 + x2) / 2}
          cy={(y1 + y2) / 2}
          rx={Math.abs(x2 - x1) / 2}
          ry={Math.abs(y2 - y1) / 2}
        />
      );
    // `from` is the start of the baseline; `to` is not used. Subtracting the pen leaves a stroke
    // of one pen for the edge and 0 for the red letters, which keeps them thin. The dots make a
    // text visible before anything is typed.
    case 'text':
      return (
        <Text
          {...line}
          strokeWidth={width - pen}
          fill={color}
          x={x1}
          y={y1}
          fontSize={textSize(pen)}
          fontWeight="700"
          fontFamily="sans-serif"
        >
          {text || '…'}
        </Text>
      );
    // An arrow has a head at `to`, a line has one at both ends.
    default:
      return (
        <Path
          {...line}
          d={`M${x1} ${y1}L${x2} ${y2}${head(from, to, pen)}${tool === 'line' ? head(to, from, pen) : ''}`}
        />
      );
  }
}

/** The head of an arrow, at its second point. */
function head([x1, y1]: Point, [x2, y2]: Point, pen: number) {
  // If both points are the same, the angle is 0 and the head points right.
  const direction = Math.atan2(y2 - y1, x2 - x1);
  const end = (turn: number) =>
    `${x2 - pen * 6 * Math.cos(direction + turn)} ${y2 - pen * 6 * Math.sin(direction + turn)}`;
  return `M${end(0.5)}L${x2} ${y2}L${end(-0.5)}`;
}
