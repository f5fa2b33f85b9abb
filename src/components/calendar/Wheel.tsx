import { useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { snapDown, snapRow } from '@/components/carousel/snap';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, radius, touch } from '@/Themes/tokens';

interface Props {
  label: string;
  items: string[];
  index: number;
  onChange: (index: number) => void;
  /** Rows seen above and below the chosen one. */
  aside?: number;
}

const row = touch;

/** A column of texts that the user turns to choose one. */
export function Wheel({ label, items, index, onChange, aside = 2 }: Props) {
  const colors = useColors();
  const list = useRef<ScrollViewInstance>(null);
  const latest = useRef(index);
  const shown = useRef(index);
  // A phone starts at this offset. A browser ignores it, and is scrolled in `onLayout`.
  const [start] = useState({ x: 0, y: index * row });
  const follow = () => {
    shown.current = latest.current;
    list.current?.scrollTo({ y: latest.current * row, animated: false });
  };

  /** What moves the wheel until it rests. While it follows a new `index`, its places are not the user's choice. */
  const mover = useRef<'user' | 'index'>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const move = (by: 'user' | 'index') => {
    mover.current = by;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      mover.current = undefined;
      // The user's choice may have been refused. Android scrolls before it adds new rows, so not as far as these.
      if (by === 'index' || shown.current !== latest.current) follow();
    }, 200);
  };
  useLayoutEffect(() => {
    latest.current = index;
    if (mover.current === 'user' || index === shown.current) return;
    move('index');
    follow();
  });

  return (
    <View style={[styles.wheel, { height: row * (2 * aside + 1) }]}>
      <View style={[styles.band, { top: row * aside, backgroundColor: colors.surface }]} pointerEvents="none" />
      <ScrollView
        ref={list}
        role="radiogroup"
        aria-label={label}
        // Otherwise a scrolling form around the wheel takes over the gesture on Android.
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // With `snapToInterval`, Android rounds the height of a row down, and far rows stop beside the band.
        snapToOffsets={items.map((_, place) => place * row)}
        decelerationRate="fast"
        // With a longer time, Android may not report the last place.
        scrollEventThrottle={16}
        style={snapDown}
        contentContainerStyle={{ paddingVertical: row * aside }}
        contentOffset={start}
        onLayout={follow}
        onTouchStart={() => move('user')}
        onScroll={({ nativeEvent }) => {
          move(mover.current ?? 'user');
          const place = Math.round(nativeEvent.contentOffset.y / row);
          const next = Math.max(0, Math.min(items.length - 1, place));
          if (next === shown.current) return;
          shown.current = next;
          if (mover.current === 'user') onChange(next);
        }}
      >
        {items.map((text, itemIndex) => (
          <Press
            key={text}
            role="radio"
            aria-checked={itemIndex === index}
            onPress={() => {
              move('user');
              list.current?.scrollTo({ y: itemIndex * row, animated: true });
            }}
            style={[styles.row, snapRow]}
          >
            <AppText
              style={[styles.text, itemIndex === index ? styles.chosen : { color: colors.greylight }]}
              numberOfLines={1}
            >
              {text}
            </AppText>
          </Press>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1 },
  band: { position: 'absolute', left: 0, right: 0, height: row, borderRadius: radius.s },
  row: { height: row, justifyContent: 'center' },
  text: { fontSize: font.title, textAlign: 'center' },
  chosen: { fontWeight: '700' },
});
