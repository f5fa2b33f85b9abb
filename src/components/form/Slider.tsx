import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useColors } from '@/core/state/store';
import { radius, shadow, touch } from '@/Themes/tokens';

interface Props {
  label: string;
  /** The chosen number. One below the minimum, such as before a choice, is shown as the minimum. */
  value: number;
  minimum?: number;
  maximum: number;
  /** The difference between neighbouring numbers. */
  step?: number;
  /** What the number means, for a screen reader. */
  meaning?: string;
  /** Called with the number once the user lets go. */
  onChange: (value: number) => void;
  /** Called with each number during a drag. */
  onMove?: (value: number) => void;
}

/** A number that the user sets by dragging a knob or tapping the line. */
export function Slider({ label, value, minimum = 0, maximum, step = 1, meaning, onChange, onMove }: Props) {
  const { accent, grayLight, light } = useColors();
  const [width, setWidth] = useState(0);
  const [dragged, setDragged] = useState<number>();
  const range = maximum - minimum;
  const within = (number: number) => Math.min(maximum, Math.max(minimum, number));
  const at = (x: number) => {
    const steps = (((x - knob / 2) / (width - knob)) * range) / step;
    return within(minimum + Math.round(steps) * step);
  };
  const drag = Gesture.Pan()
    .runOnJS(true)
    // A vertical drag scrolls the form instead.
    .activeOffsetX([-5, 5])
    .failOffsetY([-15, 15])
    .onUpdate(({ x }) => {
      setDragged(at(x));
      onMove?.(at(x));
    })
    .onEnd(({ x }) => onChange(at(x)))
    .onFinalize(() => setDragged(undefined));
  const press = Gesture.Tap()
    .runOnJS(true)
    .onEnd(({ x }) => onChange(at(x)));
  const shown = within(dragged ?? value);
  const part = range && (shown - minimum) / range;
  const left = part * (width - knob);
  return (
    <GestureDetector gesture={Gesture.Race(drag, press)}>
      <View
        accessible
        role="slider"
        aria-label={label}
        aria-valuemin={minimum}
        aria-valuemax={maximum}
        aria-valuenow={shown}
        aria-valuetext={meaning}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          onChange(within(value + (nativeEvent.actionName === 'increment' ? step : -step)))
        }
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.area}
      >
        <View style={[styles.line, { backgroundColor: grayLight }]} />
        <View style={[styles.line, { width: left + knob / 2, backgroundColor: accent }]} />
        <View style={[styles.knob, { left, backgroundColor: light, borderColor: accent }]} />
      </View>
    </GestureDetector>
  );
}

const knob = 28;
const styles = StyleSheet.create({
  area: { height: touch, justifyContent: 'center' },
  line: { position: 'absolute', width: '100%', height: 4, borderRadius: radius.round },
  knob: {
    position: 'absolute',
    width: knob,
    height: knob,
    borderRadius: radius.round,
    borderWidth: 2,
    boxShadow: shadow.card,
  },
});
