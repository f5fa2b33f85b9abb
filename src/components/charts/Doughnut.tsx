import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import Svg, { Circle, G, Path, Polyline, Text } from 'react-native-svg';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { lineWidth } from '@/core/view/fitted';
import { space } from '@/Themes/tokens';
import { Legend } from './Legend';
import { at, cuts, labelsAround, sliceAt } from './ring';
import { svgFont } from './svgFont';
import { useLetterSize, written } from './texts';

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
  /** The space between the slices, in points. */
  gap?: number;
  /** Degrees clockwise from the top at which the first slice starts. */
  turned?: number;
  /** Index of the slice that is moved out at first. If neither this nor `onSelect` is given, the chart ignores taps. */
  selected?: number;
  onSelect?: (index: number) => void;
}

export function Doughnut({ slices, size, hole = 0.6, outside, legend, gap = 1, turned = 0, ...props }: Props) {
  const colors = useColors();
  const letterSize = useLetterSize(12);
  const [selected, setSelected] = useState(props.selected);
  const values = slices.map(({ value }) => Math.max(0, value));
  const total = values.reduce((sum, value) => sum + value, 0);
  const start = turned / 360;
  const movesOut = props.onSelect || props.selected !== undefined ? 8 : 0;
  const radius = size / 2 - (outside ? 24 : 0) - movesOut;
  const ring = total ? cuts(values, radius, hole, start, gap) : [];
  // The texts need more room at the sides than above and below.
  const width = size + (outside ? 4 * letterSize : 0);

  const tap = Gesture.Tap()
    .enabled(movesOut > 0)
    .runOnJS(true)
    .onEnd(({ x, y }) => {
      const index = sliceAt(x - width / 2, y - size / 2, values, start);
      setSelected(index);
      props.onSelect?.(index);
    });
  return (
    <View style={styles.chart}>
      <GestureDetector gesture={tap}>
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
              // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
              <G key={index} translate={at(middle, index === selected ? movesOut : 0)}>
                <Path d={path} fill={slices[index]?.color} />
              </G>
            ))}
            {outside && (
              <Outside
                middles={ring.map(({ middle }) => middle)}
                radius={radius + movesOut}
                edge={width / 2}
                texts={values.map(
                  (value) => value && (outside === 'percent' ? percent(value / total) : written(value)),
                )}
              />
            )}
          </Svg>
          {!!props.centre && (
            <View style={styles.centre} pointerEvents="none">
              <AppText style={[styles.text, { maxWidth: 2 * radius * hole }, props.centreStyle]}>
                {props.centre}
              </AppText>
            </View>
          )}
        </Animated.View>
      </GestureDetector>
      {legend && <Legend items={slices} />}
    </View>
  );
}

const percent = (share: number) => `${Math.round(share * 100)}%`;

interface OutsideProps {
  middles: readonly number[];
  radius: number;
  /** Distance from the centre to the sides of the drawing. */
  edge: number;
  /** One for each slice, 0 for an empty one. */
  texts: readonly (string | 0)[];
}

/** Texts beside the slices, each joined to its slice by a line. */
function Outside({ middles, radius, edge, texts }: OutsideProps) {
  const colors = useColors();
  const letterSize = useLetterSize(12);
  const widths = texts.map((text) => lineWidth(text || '') * letterSize + 11);
  return labelsAround(middles, radius, letterSize * 1.2, widths, edge).map(({ x, y, from, right }, index) => {
    const side = right ? 1 : -1;
    return (
      !!texts[index] && (
        // biome-ignore lint/suspicious/noArrayIndexKey: a text belongs to the slice with the same index
        <G key={index}>
          <Polyline points={`${from} ${x},${y} ${x + 8 * side},${y}`} stroke={colors.greylight} fill="none" />
          <Text
            x={x + 11 * side}
            y={y + letterSize / 3}
            textAnchor={right ? 'start' : 'end'}
            fontFamily={svgFont}
            fontSize={letterSize}
            fill={colors.dark}
          >
            {texts[index]}
          </Text>
        </G>
      )
    );
  });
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
