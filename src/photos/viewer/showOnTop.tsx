import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { pushOverlay } from '@/core/overlay/overlay';

/** A page above everything; answers what it closes with, which for the back button is `back`. */
export function showOnTop<Result>(draw: (close: (result?: Result) => void) => ReactNode, back?: Result) {
  return new Promise<Result | undefined>((resolve) => {
    const close = (result?: Result) => {
      remove();
      resolve(result);
    };
    const remove = pushOverlay(
      <Animated.View entering={FadeIn.duration(150)} role="dialog" aria-modal style={StyleSheet.absoluteFill}>
        {draw(close)}
      </Animated.View>,
      { onBack: () => close(back), onGone: () => resolve(back) },
    );
  });
}
