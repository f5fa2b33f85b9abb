import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle, G, Path, Polyline, Text } from 'react-native-svg';
import { formatNumber } from '@/core/format/numbers';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { Legend } from './Legend';
import { at, cuts, labelsAround } from './ring';
import { onShapePress, svgFont } from './svg';

export interface Slice {
  label: string;
  value: number;
  color: string;
}

interface Props {
  slices: readonly Slice[];
  size: number;
  /** Share of the radius that stays open. */
  hole?: number;
  centre?: string;
  centreStyle?: StyleProp<TextStyle>;
  /** Writes beside each slice its share of the whole, or its value. */
  outside?: 'percent' | 'value';
  legend?: boolean;
  /** Points between the slices. */
  gap?: number;
  /** Degrees by which the first slice starts away from the top. */
  turned?: number;
  /** The slice that stands out at first; a tap on another moves it out. */
  selected?: number;
  onSelect?: (index: number) => void;
}

export function Doughnut({ slices, size, hole = 0.6, outside, legend, gap = 1, turned = 0, ...props }: Props) {
  const colors = useColors();
  const { fontScale } = useWindowDimensions();
  const [selected, setSelected] = useState(props.selected);
  const values = slices.map(({ value }) => Math.max(0, value));
  const total = values.reduce((sum, value) => sum + value, 0);
  const letters = 12 * Math.min(fontScale, 1.3);
  const movesOut = props.onSelect || props.selected !== undefined ? 8 : 0;
  const radius = size / 2 - (outside ? 24 : 0) - movesOut;
  const ring = total ? cuts(values, radius, hole, turned / 360, gap) : [];
  const labels = outside
    ? labelsAround(
        ring.map(({ middle }) => middle),
        radius + movesOut,
        letters * 1.2,
      )
    : [];
  const select = (index: number) => {
    setSelected(index);
    props.onSelect?.(index);
  };
  const textOf = (value: number) =>
    outside === 'percent' ? `${Math.round((value / total) * 100)}%` : formatNumber(value, ',');
  // The texts need more room at the sides than above and below.
  const width = size + (outside ? 5 * letters : 0);

  return (
    <View style={styles.chart}>
      <Animated.View style={appearing}>
        <Svg width={width} height={size} viewBox={`${-width / 2} ${-size / 2} ${width} ${size}`}>
          {!total && (
            <Circle
              r={(radius * (1 + hole)) / 2}
              strokeWidth={radius * (1 - hole)}
              stroke={colors.grayLight}
              fill="none"
            />
          )}
          {ring.map(({ path, middle }, index) => (
            <G key={slices[index]?.label} translate={at(middle, index === selected ? movesOut : 0)}>
              <Path
                d={path}
                fill={slices[index]?.color}
                {...onShapePress(movesOut ? () => select(index) : undefined)}
              />
            </G>
          ))}
          {labels.map(({ x, y, from, right }, index) => {
            const value = values[index];
            if (!value) return null;
            const end = x + (right ? 8 : -8);
            return (
              <G key={slices[index]?.label}>
                <Polyline
                  points={`${from} ${x},${y} ${end},${y}`}
                  stroke={colors.greylight}
                  strokeWidth={1}
                  fill="none"
                />
                <Text
                  x={end + (right ? 3 : -3)}
                  y={y + letters / 3}
                  textAnchor={right ? 'start' : 'end'}
                  fontFamily={svgFont}
                  fontSize={letters}
                  fill={colors.dark}
                >
                  {textOf(value)}
                </Text>
              </G>
            );
          })}
        </Svg>
        {!!props.centre && (
          <View style={styles.centre} pointerEvents="none">
            <AppText style={[styles.text, { maxWidth: 2 * radius * hole }, props.centreStyle]}>{props.centre}</AppText>
          </View>
        )}
      </Animated.View>
      {legend && <Legend items={slices} />}
    </View>
  );
}

const appearing = {
  animationName: { from: { opacity: 0, transform: [{ scale: 0.9 }] } },
  animationDuration: 300,
} as const;

const styles = StyleSheet.create({
  chart: { alignItems: 'center', gap: space.s },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  text: { fontWeight: '600', textAlign: 'center' },
});
