import { createContext, type ReactNode, useContext, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { pushOverlay } from '@/core/overlay/overlay';

const OnTop = createContext({ onBack: () => {} });

/** On a page of `showOnTop`, the back button calls `handler` instead of closing the page. */
export function useBackOnTop(handler: () => void) {
  const page = useContext(OnTop);
  const press = useEffectEvent(handler);
  useEffect(() => {
    const usual = page.onBack;
    page.onBack = () => press();
    return () => {
      page.onBack = usual;
    };
  }, [page]);
}

/**
 * Opens a page above everything. Resolves to the value with which the page closes, which is `back` for the back button.
 */
export function showOnTop<Result>(draw: (close: (result?: Result) => void) => ReactNode, back?: Result) {
  return new Promise<Result | undefined>((resolve) => {
    const close = (result?: Result) => {
      remove();
      resolve(result);
    };
    const page = { onBack: () => close(back) };
    const remove = pushOverlay(
      <Animated.View entering={FadeIn.duration(150)} role="dialog" aria-modal style={StyleSheet.absoluteFill}>
        <OnTop value={page}>{draw(close)}</OnTop>
      </Animated.View>,
      { onBack: () => page.onBack(), onGone: () => resolve(back) },
    );
  });
}
