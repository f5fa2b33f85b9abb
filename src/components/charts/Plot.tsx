import Svg, { Circle, G, Line, Path, Rect, Text } from 'react-native-svg';
import { useColors } from '@/core/state/store';
import { readable } from '@/core/view/readable';
import { radius } from '@/Themes/tokens';
import { type Bar, barsAt, curve, type Series } from './plot';
import { svgFont } from './svgFont';
import { useLetters, written } from './texts';

interface Props {
  places: number;
  bars: readonly Series[];
  stacked: boolean;
  line?: Series;
  /** Width of a place. */
  width: number;
  height: number;
  /** How high a value stands, for the bars and for the line. */
  y: (value: number) => number;
  lineY: (value: number) => number;
  showValues: boolean;
  /** Values of the axis whose lines are drawn. */
  grid: readonly number[];
  highlighted: readonly number[];
}

export function Plot({ places, bars, stacked, line, width, height, y, lineY, showValues, grid, highlighted }: Props) {
  const colors = useColors();
  const all = Array.from({ length: places }, (_, place) => place);
  const whole = Math.max(1, places) * width;
  return (
    <Svg width={whole} height={height}>
      {highlighted.map((place) => (
        <Rect key={place} x={place * width} width={width} height={height} fill={colors.surface} rx={radius.s} />
      ))}
      {grid.map((value) => (
        <Line key={value} x1={0} x2={whole} y1={y(value)} y2={y(value)} stroke={colors.grayLight} />
      ))}
      {all.map((place) => (
        <G key={place}>
          {barsAt(bars, place, width, stacked).map((bar) => (
            <BarShape key={bar.series.label} bar={bar} y={y} stacked={stacked} showValue={showValues} />
          ))}
        </G>
      ))}
      {line && <LineShape line={line} width={width} y={lineY} />}
    </Svg>
  );
}

interface BarProps {
  bar: Bar;
  y: (value: number) => number;
  stacked: boolean;
  showValue: boolean;
}

function BarShape({ bar, y, stacked, showValue }: BarProps) {
  const colors = useColors();
  const letters = useLetters();
  const { x, width, base, value, series } = bar;
  const top = y(base + value);
  const height = y(base) - top;
  const fits = !stacked || height > 1.3 * letters;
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
      {showValue && fits && (
        <Text
          x={x + width / 2}
          y={stacked ? top + height / 2 + letters / 3 : top - 4}
          textAnchor="middle"
          fontFamily={svgFont}
          fontSize={letters}
          fill={stacked ? readable(colors.white, series.color) : colors.dark}
        >
          {written(value, series)}
        </Text>
      )}
    </G>
  );
}

function LineShape({ line, width, y }: { line: Series; width: number; y: (value: number) => number }) {
  const colors = useColors();
  const letters = useLetters();
  const points = line.values.flatMap((value, place) =>
    typeof value === 'number' ? { place, value, x: (place + 0.5) * width, y: y(value) } : [],
  );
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
              y={point.y - 8}
              textAnchor="middle"
              fontFamily={svgFont}
              fontSize={letters}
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
