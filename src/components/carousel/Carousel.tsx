import { useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, type ScrollViewInstance, useWindowDimensions, View } from 'react-native';
import { LazyPage, type PagesProps, usePagesInView } from './LazyPages';
import { snapPage, snapSideways } from './snap';

interface Props extends Omit<PagesProps, 'index' | 'onIndex'> {
  /** Without it, the carousel starts with the first page and keeps its own index. */
  index?: number;
  onIndex?: (index: number) => void;
  /** Called with the position while the pages move, such as 1.5 between the second and the third page. */
  onOffset?: (offset: number) => void;
  /** Share of the width that a page takes; below 1 its neighbours show at the edges. */
  share?: number;
}

/** Pages side by side; a swipe moves by one. A page is drawn when it first comes into view, and kept. */
export function Carousel({ count, renderPage, onIndex, onOffset, share = 1, swipe = true, isEarly, ...props }: Props) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const [own, setOwn] = useState(0);
  const index = Math.max(0, Math.min(props.index ?? own, count - 1));
  const { first, last, seen, show } = usePagesInView(index);
  const list = useRef<ScrollViewInstance>(null);
  const place = useRef(index);
  const moving = useRef(false);
  const page = width * share;
  const lastPage = useRef(0);
  // A phone starts at this offset. A browser ignores it, and is scrolled by the effect.
  const [start] = useState({ x: index * page, y: 0 });

  useEffect(() => {
    const steps = Math.abs(index - place.current);
    // After a swipe, the page is in view already, and the user may be swiping on.
    if (!steps && page === lastPage.current) return;
    lastPage.current = page;
    place.current = index;
    moving.current = steps > 0;
    list.current?.scrollTo({ x: index * page, animated: steps === 1 });
  }, [index, page]);

  const scrolled = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    // In a browser, a screen that is covered by another one has no size and reports an offset of 0.
    if (!layoutMeasurement.width) return;
    const offset = contentOffset.x / page;
    const near = Math.round(offset);
    const rests = Math.abs(offset - near) < 0.03;
    onOffset?.(offset);
    if (moving.current && !(rests && near === place.current)) return;
    moving.current = false;
    show(rests ? near : Math.floor(offset), rests ? near : Math.ceil(offset));
    if (!rests || near === place.current) return;
    place.current = near;
    setOwn(near);
    onIndex?.(near);
  };

  const aside = share < 1 ? 1 : 0;
  const isVisible = (at: number) => at >= first - aside && at <= last + aside;
  return (
    <ScrollView
      ref={list}
      horizontal
      // On an iPhone, a swipe beyond the last page then moves the pages around these, such as the tabs of a report.
      bounces={false}
      contentOffset={start}
      scrollEnabled={swipe}
      snapToInterval={page}
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      style={snapSideways}
      contentContainerStyle={{ paddingHorizontal: (width - page) / 2 }}
      onLayout={({ nativeEvent }) => nativeEvent.layout.width > 0 && setWidth(nativeEvent.layout.width)}
      onScrollBeginDrag={() => {
        moving.current = false;
      }}
      onScroll={({ nativeEvent }) => scrolled(nativeEvent)}
      // In a browser, a field that gets the focus during the animation stops it, so jump to the page.
      onFocus={() => moving.current && list.current?.scrollTo({ x: place.current * page, animated: false })}
    >
      {Array.from({ length: count }, (_, at) => {
        const visible = isVisible(at);
        return (
          // Without `collapsable`, a phone would move everything in the page to another native view each time that
          // `aria-hidden` changes, and a field there would lose the focus.
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its index
          <View key={at} style={[{ width: page }, snapPage]} collapsable={false} aria-hidden={!visible}>
            {(visible || seen.includes(at) || isEarly?.(at)) && (
              <LazyPage draw={() => renderPage(at)} visible={visible} />
            )}
          </View>
        );
      })}
    </ScrollView>
  );
}
