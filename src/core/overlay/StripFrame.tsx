import { createContext, type ReactNode, use, useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, {
  FadeIn,
  FadeOut,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface Strip {
  key: number;
  edge: 'top' | 'bottom';
  node: ReactNode;
  /** The user tapped something in the window. */
  onTouch?: () => void;
  /** The height of the content; 0 until it is measured, and while the strip closes. */
  height: number;
  /** False while it closes. */
  isOpen: boolean;
}

/** Milliseconds in which a strip opens and closes. */
export const slide = 200;
export const stripColor = '#333';

const Taken = createContext(0);
/** The height that the strips take from the window. Whatever makes room for the keyboard has to add it. */
export const useTakenHeight = () => use(Taken);

interface Props {
  strips: Strip[];
  /** Only the window in front shows the strips. */
  isFront: boolean;
  isMoving: boolean;
  onMeasure: (key: number, height: number) => void;
  children: ReactNode;
}

/** The content of a window, between the strips at its edges, which cover nothing. */
export function StripFrame({ strips, isFront, isMoving, onMeasure, children }: Props) {
  const insets = useSafeAreaInsets();
  const keyboard = useReanimatedKeyboardAnimation();
  const taken = isFront ? strips.reduce((sum, { height }) => sum + height, 0) : 0;

  const at = (edge: Strip['edge']) =>
    strips
      .filter((strip) => strip.edge === edge)
      .map(({ key, node, height, isOpen }) => (
        <Slide
          key={key}
          edge={edge}
          height={isFront ? height : 0}
          onMeasure={(needed) => isFront && isOpen && onMeasure(key, needed)}
        >
          {isFront && node}
        </Slide>
      ));
  const hasStrip = (edge: Strip['edge']) => isFront && strips.some((strip) => strip.edge === edge);

  // Screens leave the areas of the system bars free, so the strips are moved there. The lower one stays above the
  // keyboard.
  const aboveKeyboard = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.max(insets.bottom, -keyboard.height.get()) }],
  }));
  const touched = () => {
    for (const { onTouch } of strips) onTouch?.();
  };
  return (
    <View style={styles.window} onTouchEnd={touched}>
      <View style={[styles.strips, { transform: [{ translateY: insets.top }] }]}>{at('top')}</View>
      <View style={styles.screen}>
        <Taken value={taken}>{children}</Taken>
        {/* While strips move, a tap would miss what the user aimed at, so it has no effect. */}
        {isMoving && <View style={styles.shield} />}
      </View>
      <Animated.View style={[styles.strips, aboveKeyboard]}>{at('bottom')}</Animated.View>
      {hasStrip('top') && <Bar edge="top" height={insets.top} />}
      {hasStrip('top') && <StatusBar barStyle="light-content" />}
      {hasStrip('bottom') && <Bar edge="bottom" height={insets.bottom} />}
    </View>
  );
}

interface SlideProps extends Pick<Strip, 'edge' | 'height'> {
  onMeasure: (height: number) => void;
  children: ReactNode;
}

function Slide({ edge, height, onMeasure, children }: SlideProps) {
  const now = useSharedValue(height);
  useEffect(() => {
    // A closing strip waits until the one that replaces it is measured.
    now.set(withDelay(height ? 0 : 40, withTiming(height, { duration: slide })));
  }, [now, height]);
  const opened = useAnimatedStyle(() => ({ height: now.get() }));
  return (
    <Animated.View style={[styles.slide, opened]}>
      <View
        style={[styles.content, edge === 'top' ? { bottom: 0 } : { top: 0 }]}
        onLayout={({ nativeEvent }) => onMeasure(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

/** The background of a system bar. It is one pixel higher, otherwise a line of the screen may show beside the strip. */
const Bar = ({ edge, height }: { edge: Strip['edge']; height: number }) => (
  <Animated.View
    entering={FadeIn.duration(slide)}
    exiting={FadeOut.duration(slide)}
    pointerEvents="none"
    style={[styles.bar, { [edge]: 0, height: height + 1 }]}
  />
);

const styles = StyleSheet.create({
  window: { flex: 1 },
  screen: { flex: 1 },
  shield: { ...StyleSheet.absoluteFill, zIndex: 1001 },
  strips: { zIndex: 1 },
  slide: { overflow: 'hidden', backgroundColor: stripColor },
  content: { position: 'absolute', left: 0, right: 0 },
  bar: { position: 'absolute', left: 0, right: 0, zIndex: 1, backgroundColor: stripColor },
});
