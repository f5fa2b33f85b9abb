import { createContext, useContext } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface Fold {
  /** Height of the header and the tabs, which cover the top of a page. */
  top: number;
  onScroll: (event: ScrollEvent) => void;
}

export const FoldContext = createContext<Fold | undefined>(undefined);

/**
 * Props for a scroll view or list inside a page, so that the header above the tabs folds away when it is scrolled down.
 */
export function useFoldingHeader(): Partial<
  Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle' | 'contentContainerStyle'>
> {
  const fold = useContext(FoldContext);
  if (!fold) return {};
  return { onScroll: fold.onScroll, scrollEventThrottle: 16, contentContainerStyle: { paddingTop: fold.top } };
}
