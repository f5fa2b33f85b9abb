import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import PagerView from 'react-native-pager-view';
import { LazyPage, type PagesProps, usePagesInView } from '@/components/carousel/LazyPages';

/** The pager's own type refers to one that React Native has moved. */
interface PageEvent {
  nativeEvent: { position: number; offset: number };
}

/** On Android a scroll view of pages would take the swipes of chips and photo rows inside them; this pager does not. */
export function Pages({ count, renderPage, index, onIndex, swipe, isEarly }: PagesProps) {
  const { first, last, seen, show } = usePagesInView(index);
  const pager = useRef<PagerView>(null);
  const place = useRef(index);
  const known = useRef(count);

  // In a layout effect, so that the pager leaves a page before it is removed. Otherwise the pager chooses the next one.
  useLayoutEffect(() => {
    if (index === place.current) return;
    place.current = index;
    // Without an animation, because the application ends if a screen is closed while its pager moves.
    pager.current?.setPageWithoutAnimation(index);
    if (index < known.current) return;
    // Android carries out commands before it adds the pages of the same render, so it has ignored the one to a new page.
    // The first timer waits for the end of the render, the second one until the pages are on the screen.
    let timer = setTimeout(() => {
      timer = setTimeout(() => pager.current?.setPageWithoutAnimation(index), 50);
    });
    return () => clearTimeout(timer);
  }, [index]);
  useLayoutEffect(() => {
    known.current = count;
  }, [count]);

  return (
    <PagerView
      ref={pager}
      initialPage={index}
      scrollEnabled={swipe}
      style={styles.pager}
      onPageScroll={({ nativeEvent: { position, offset } }: PageEvent) =>
        show(position, offset > 0 ? position + 1 : position)
      }
      onPageSelected={({ nativeEvent: { position } }: PageEvent) => {
        if (position === place.current) return;
        place.current = position;
        onIndex(position);
      }}
    >
      {Array.from({ length: count }, (_, at) => {
        const visible = at >= first && at <= last;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its index
          <View key={at} collapsable={false} aria-hidden={!visible}>
            {(visible || seen.includes(at) || isEarly?.(at)) && (
              <LazyPage draw={() => renderPage(at)} visible={visible} />
            )}
          </View>
        );
      })}
    </PagerView>
  );
}

const styles = StyleSheet.create({ pager: { flex: 1 } });
