import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, radius, shadow, space } from '@/Themes/tokens';
import { Legend } from './Legend';
import { Plot, useLetters, written } from './Plot';
import { type Series, ticksOf } from './plot';

interface Props {
  /** One for each place, from left to right. */
  labels: readonly string[];
  bars: readonly Series[];
  /** One bar a place, its series on top of each other. */
  stacked?: boolean;
  /** Measured on an axis of its own, on the right. */
  line?: Series;
  height?: number;
  /** Places in view at once; without it as many as can be read. */
  inView?: number;
  showValues?: boolean;
  showAxis?: boolean;
  showLegend?: boolean;
  /** Places that stand out. */
  highlighted?: readonly number[];
  /** A tap on a place shows all its values on this colour; without it the chart takes no taps. */
  noteColor?: string;
}

const none: readonly never[] = [];

/** Bars in groups or stacks that scroll sideways when they are many. */
export function Bars({ labels, bars, line, stacked = false, height = 220, highlighted = none, ...props }: Props) {
  const { showValues = true, showAxis = false, showLegend = true } = props;
  const letters = useLetters();
  const [width, setWidth] = useState(0);
  const [noted, setNoted] = useState<number>();

  const top = 2 * letters;
  const heightOn = (ticks: readonly number[]) => (value: number) =>
    top + (height - top) * (1 - value / (ticks.at(-1) ?? 1));
  const ticks = ticksOf(bars, labels.length, stacked);
  const lineTicks = line ? ticksOf([line], labels.length) : none;
  const place = props.inView
    ? width / props.inView
    : Math.max(width / labels.length, leastWidth(bars, line, stacked, showValues ? letters : 0));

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
                  grid={showAxis ? ticks : ticks.slice(0, 1)}
                  highlighted={noted === undefined ? highlighted : [noted]}
                />
              </Animated.View>
            )}
            <View style={styles.row}>
              {labels.map((label, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
                <AppText key={index} numberOfLines={2} style={[styles.label, { width: place }]}>
                  {label}
                </AppText>
              ))}
            </View>
            {props.noteColor && (
              <View style={[StyleSheet.absoluteFill, styles.row]}>
                {labels.map((label, index) => (
                  <Pressable
                    // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
                    key={index}
                    role="button"
                    aria-label={label}
                    style={{ width: place }}
                    onPress={() => setNoted(index === noted ? undefined : index)}
                  />
                ))}
              </View>
            )}
          </View>
        </ScrollView>
        {line && <Axis ticks={lineTicks} y={heightOn(lineTicks)} height={height} series={line} />}
        {noted !== undefined && (
          <Note
            color={props.noteColor ?? ''}
            title={labels[noted]}
            series={line ? [...bars, line] : bars}
            place={noted}
          />
        )}
      </View>
      {showLegend && <Legend items={line ? [...bars, line] : bars} />}
    </View>
  );
}

/** So wide that no value runs into the next one. */
function leastWidth(bars: readonly Series[], line: Series | undefined, stacked: boolean, letters: number) {
  const room = (series: readonly Series[]) =>
    Math.max(0, ...series.flatMap((one) => one.values.map((value) => written(one, value ?? 0).length))) *
      letters *
      0.62 +
    6;
  const bar = Math.max(16, room(bars));
  return Math.max((bar * (stacked ? 1 : bars.length)) / 0.8, line ? room([line]) + 4 : 0);
}

interface AxisProps {
  ticks: readonly number[];
  y: (value: number) => number;
  height: number;
  series?: Series;
}

function Axis({ ticks, y, height, series }: AxisProps) {
  const { greylight } = useColors();
  const letters = useLetters();
  return (
    <View style={{ height }}>
      {ticks.map((tick) => (
        <AppText key={tick} style={[styles.tick, { color: greylight, top: y(tick) - letters * 0.7 }]}>
          {series ? written(series, tick) : tick}
        </AppText>
      ))}
      {/* Gives the column the width of its longest figure. */}
      <AppText style={[styles.figure, { opacity: 0 }]}>{series ? written(series, ticks.at(-1) ?? 0) : ''}</AppText>
    </View>
  );
}

interface NoteProps {
  color: string;
  title?: string;
  series: readonly Series[];
  place: number;
}

function Note({ color, title, series, place }: NoteProps) {
  const { white } = useColors();
  const text = { color: readable(white, color), fontSize: 14 };
  return (
    <View style={[styles.note, { backgroundColor: color }]} pointerEvents="none" role="status">
      <AppText style={[text, { fontWeight: '700' }]}>{title}</AppText>
      {series.map((one) => (
        <AppText key={one.label} style={text}>{`${one.label}: ${written(one, one.values[place] ?? 0)}`}</AppText>
      ))}
    </View>
  );
}

const growing = {
  transformOrigin: 'bottom',
  animationName: { from: { transform: [{ scaleY: 0 }] } },
  animationDuration: 400,
  animationTimingFunction: 'ease-out',
} as const;

const styles = StyleSheet.create({
  chart: { gap: space.s },
  row: { flexDirection: 'row' },
  label: { fontSize: font.tiny, textAlign: 'center', paddingHorizontal: 2, paddingTop: space.xs },
  tick: { position: 'absolute', right: space.xs, fontSize: 10 },
  figure: { fontSize: 10, paddingHorizontal: space.xs },
  note: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    left: space.xxl,
    padding: space.s,
    borderRadius: radius.s,
    boxShadow: shadow.raised,
  },
});
