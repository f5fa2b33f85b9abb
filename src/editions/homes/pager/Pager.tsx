/*
 * Wraps `Carousel` so that callers give items instead of page numbers.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { useLetterScale } from '@/core/view/fitted';

interface Props<Item> {
  items: readonly Item[];
  renderItem: (item: Item) => ReactNode;
}

/**
 * In points at normal letter size. The pager multiplies it by the letter scale: 1.5 gives 360.
 */
export const pagerHeight = 240;

/** A page for each item. */
export const Pager = <Item,>({ items, renderItem }: Props<Item>) => (
  <View style={{ height: pagerHeight * useLetterScale() }}>
    <Carousel
      count={items.length}
      renderPage={(index) => {
        const item = items[index];
        // Each page scrolls by itself, so content higher than the pager can still be reached.
        return (
          <ScrollView nestedScrollEnabled alwaysBounceVertical={false} contentContainerStyle={styles.page}>
            {item && renderItem(item)}
          </ScrollView>
        );
      }}
    />
  </View>
);

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
