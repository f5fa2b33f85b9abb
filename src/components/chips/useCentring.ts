import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';

type Key = string | number;

/** Scrolls a horizontal row until one of its items is in the middle. At the start, that is `first`. */
export function useCentring(first?: Key) {
  const row = useRef<ScrollViewInstance>(null);
  const width = useRef(0);
  const middles = useRef(new Map<Key, number>());

  const centre = (key: Key | undefined, animated = true) => {
    const middle = key === undefined ? undefined : middles.current.get(key);
    if (middle === undefined || !width.current) return;
    row.current?.scrollTo({ x: Math.max(0, middle - width.current / 2), animated });
  };
  return {
    row,
    centre,
    onRowLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      width.current = nativeEvent.layout.width;
      centre(first, false);
    },
    onItemLayout: (key: Key, { nativeEvent }: LayoutChangeEvent) => {
      middles.current.set(key, nativeEvent.layout.x + nativeEvent.layout.width / 2);
      if (key === first) centre(first, false);
    },
  };
}
