import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { FittedText } from '@/core/view/FittedText';
import { labelOf } from '@/core/view/label';
import { font, space } from '@/Themes/tokens';
import { Axis } from './Axis';
import { Legend } from './Legend';
import { Note } from './Note';
import { Plot } from './Plot';
import { leastWidth, type Series, ticksOf } from './plot';
import { useLetterSize } from './texts';

interface Props {
  /** One for each position on the x axis, from left to right. */
  labels: readonly string[];
  bars: readonly Series[];
  /** Draws one bar per position, with the series on top of each other. */
  stacked?: boolean;
  /** A series that is drawn as a line, with an axis of its own on the right. */
  line?: Series;
  height?: number;
  /** How many positions are visible at once. Default: as many as can be read. */
  inView?: number;
  showValues?: boolean;
  showAxis?: boolean;
  showLegend?: boolean;
  /** Indexes of the positions that stand out. */
  highlighted?: readonly number[];
  /** A tap on a position shows all its values on this colour. Without it, the chart ignores taps. */
  noteColor?: string;
}

const none: readonly never[] = [];

/** A chart of grouped or stacked bars. It scrolls sideways when there are many. */
export function Bars({ labels, bars, line, stacked = false, height = 220, highlighted = none, ...props }: Props) {
  const { showValues = true, showAxis = false, showLegend = true } = props;
  const letterSize = useLetterSize();
  const [width, setWidth] = useState(0);
  const [noted, setNoted] = useState<number>();

  const top = 2 * letterSize;
  const heightOn = (ticks: readonly number[]) => (value: number) =>
    top + (height - top) * (1 - value / (ticks.at(-1) ?? 1));
  const ticks = ticksOf(bars, labels.length, stacked);
  const lineTicks = line ? ticksOf([line], labels.length) : none;
  const least = leastWidth(bars, line, stacked, showValues ? letterSize : 0);
  const place = props.inView ? width / props.inView : Math.max(width / Math.max(1, labels.length), least);

  const all = line ? [...bars, line] : bars;
  return (
    <View style={styles.chart}>
      <View style={styles.row}>
        {showAxis && <Axis ticks={ticks} y={heightOn(ticks)} height={height} series={bars[0]} />}
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        >
          <View>
            {place > 0 && (
              <Animated.View style={growing}>
                <Plot
                  places={labels.length}
                  bars={bars}
                  stacked={stacked}
                  line={line}
                  width={place}
                  height={height}
                  y={heightOn(ticks)}
                  lineY={heightOn(lineTicks)}
                  showValues={showValues}
                  letterSize={letterSize * Math.min(1, place / least)}
                  grid={showAxis ? ticks : ticks.slice(0, 1)}
                  highlighted={noted === undefined ? highlighted : [noted]}
                />
              </Animated.View>
            )}
            <View style={styles.row}>
              {labels.map((label, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
                <FittedText key={index} numberOfLines={5} style={[styles.label, { width: place - 2 * beside }]}>
                  {label}
                </FittedText>
              ))}
            </View>
            {props.noteColor && (
              <View style={[StyleSheet.absoluteFill, styles.row]}>
                {labels.map((label, index) => (
                  <Pressable
                    // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
                    key={index}
                    role="button"
                    aria-label={labelOf(label)}
                    style={{ width: place }}
                    onPress={() => setNoted(index === noted ? undefined : index)}
                  />
                ))}
              </View>
            )}
          </View>
        </ScrollView>
        {line && <Axis ticks={lineTicks} y={heightOn(lineTicks)} height={height} series={line} />}
        {noted !== undefined && <Note color={props.noteColor ?? ''} title={labels[noted]} series={all} index={noted} />}
      </View>
      {showLegend && <Legend items={all} />}
    </View>
  );
}

const growing = {
  transformOrigin: 'bottom',
  animationName: { from: { transform: [{ scaleY: 0 }] } },
  animationDuration: 400,
  animationTimingFunction: 'ease-out',
} as const;

/** The space on each side of a label. */
const beside = 2;
const styles = StyleSheet.create({
  chart: { gap: space.s },
  row: { flexDirection: 'row' },
  label: { fontSize: font.tiny, textAlign: 'center', marginHorizontal: beside, paddingTop: space.xs },
});
