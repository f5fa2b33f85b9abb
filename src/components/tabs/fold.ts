import { createContext, useContext } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface Fold {
  /** Height of what lies over the top of a page. */
  top: number;
  onScroll: (event: ScrollEvent) => void;
}

export const FoldContext = createContext<Fold | undefined>(undefined);

/** What a scroll view or list inside a page spreads, so that the header over the tabs folds while it scrolls down. */
export function useFoldingHeader(): Partial<
  Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle' | 'contentContainerStyle'>
> {
  const fold = useContext(FoldContext);
  if (!fold) return {};
  return { onScroll: fold.onScroll, scrollEventThrottle: 16, contentContainerStyle: { paddingTop: fold.top } };
}
