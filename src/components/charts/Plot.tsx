import Svg, { Circle, G, Line, Path, Rect, Text } from 'react-native-svg';
import { useColors } from '@/core/state/store';
import { readable } from '@/core/view/readable';
import { radius } from '@/Themes/tokens';
import { type Bar, barsAt, curve, type Series, widestBar } from './plot';
import { svgFont } from './svgFont';
import { written } from './texts';

interface Props {
  places: number;
  bars: readonly Series[];
  stacked: boolean;
  line?: Series;
  /** Width of one position on the x axis. */
  width: number;
  height: number;
  /** Returns the y coordinate of a value: `y` for the bars, `lineY` for the line. */
  y: (value: number) => number;
  lineY: (value: number) => number;
  showValues: boolean;
  /** Font size of the values. */
  letterSize: number;
  /** The values of the axis at which a horizontal line is drawn. */
  grid: readonly number[];
  highlighted: readonly number[];
}

export function Plot({ places, bars, stacked, line, width, height, y, lineY, grid, highlighted, ...values }: Props) {
  const { showValues, letterSize } = values;
  const widest = widestBar(bars, showValues ? letterSize : 0);
  const colors = useColors();
  const all = Array.from({ length: places }, (_, index) => index);
  const whole = Math.max(1, places) * width;
  const barsOf = (index: number) => barsAt(bars, index, width, stacked, widest);
  const valuesOf = (index: number) =>
    showValues ? barsOf(index).flatMap((bar) => valueHeight(bar, y, stacked, letterSize) ?? []) : [];
  return (
    <Svg width={whole} height={height}>
      {highlighted.map((index) => (
        <Rect key={index} x={index * width} width={width} height={height} fill={colors.surface} rx={radius.s} />
      ))}
      {grid.map((value) => (
        <Line key={value} x1={0} x2={whole} y1={y(value)} y2={y(value)} stroke={colors.grayLight} />
      ))}
      {all.map((index) => (
        <G key={index}>
          {barsOf(index).map((bar) => (
            <BarShape key={bar.series.label} bar={bar} y={y} stacked={stacked} {...values} />
          ))}
        </G>
      ))}
      {line && <LineShape line={line} width={width} y={lineY} letterSize={letterSize} valuesOf={valuesOf} />}
    </Svg>
  );
}

/** The y coordinate of a bar's text. Undefined when a part of a stack is too low for a text. */
function valueHeight({ base, value }: Bar, y: Props['y'], stacked: boolean, letterSize: number) {
  const top = y(base + value);
  const height = y(base) - top;
  if (!stacked) return top - 4;
  return height > 1.3 * letterSize ? top + height / 2 + letterSize / 3 : undefined;
}

interface BarProps extends Pick<Props, 'y' | 'stacked' | 'showValues' | 'letterSize'> {
  bar: Bar;
}

function BarShape({ bar, y, stacked, showValues, letterSize }: BarProps) {
  const colors = useColors();
  const { x, width, base, value, series } = bar;
  const top = y(base + value);
  const height = y(base) - top;
  const at = valueHeight(bar, y, stacked, letterSize);
  return (
    <G>
      <Rect
        x={x}
        y={top}
        width={width}
        height={height}
        fill={series.color}
        rx={stacked ? 0 : Math.min(3, height / 2)}
      />
      {showValues && at !== undefined && (
        <Text
          x={x + width / 2}
          y={at}
          textAnchor="middle"
          fontFamily={svgFont}
          fontSize={letterSize}
          fill={stacked ? readable(colors.white, series.color) : colors.dark}
        >
          {written(value, series)}
        </Text>
      )}
    </G>
  );
}

interface LineProps extends Pick<Props, 'width' | 'y' | 'letterSize'> {
  line: Series;
  /** Returns the y coordinates of the bar values at a position. */
  valuesOf: (index: number) => number[];
}

function LineShape({ line, width, y, letterSize, valuesOf }: LineProps) {
  const colors = useColors();
  const points = line.values.flatMap((value, index) =>
    typeof value === 'number' ? { place: index, value, x: (index + 0.5) * width, y: y(value) } : [],
  );
  /** The y coordinate of a text: above its point, unless a bar's value is there and another height is free. */
  const heightOf = ({ place, y }: (typeof points)[number]) => {
    const taken = valuesOf(place);
    const free = [-8, letterSize + 6, -8 - 2.5 * letterSize, 3.5 * letterSize + 6].find((way) =>
      taken.every((value) => Math.abs(value - y - way) > 1.2 * letterSize),
    );
    return y + (free ?? -8);
  };
  return (
    <G>
      <Path d={curve(points)} stroke={line.color} strokeWidth={2} fill="none" />
      {points.map((point) => (
        <G key={point.place}>
          <Circle cx={point.x} cy={point.y} r={3.5} fill={colors.light} stroke={line.color} strokeWidth={2} />
          {/* An edge in the page's colour keeps the figure readable on a bar. */}
          {[colors.light, 'none'].map((edge) => (
            <Text
              key={edge}
              x={point.x}
              y={heightOf(point)}
              textAnchor="middle"
              fontFamily={svgFont}
              fontSize={letterSize}
              fontWeight="700"
              fill={readable(line.color, colors.light)}
              stroke={edge}
              strokeWidth={4}
              strokeLinejoin="round"
            >
              {written(point.value, line)}
            </Text>
          ))}
        </G>
      ))}
    </G>
  );
}
