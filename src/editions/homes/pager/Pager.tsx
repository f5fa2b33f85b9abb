import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';

interface Props<Item> {
  items: readonly Item[];
  renderItem: (item: Item) => ReactNode;
}

export const pagerHeight = 240;

/** A page for each item. */
export const Pager = <Item,>({ items, renderItem }: Props<Item>) => (
  <View style={styles.band}>
    <Carousel
      count={items.length}
      renderPage={(index) => {
        const item = items[index];
        return (
          <ScrollView nestedScrollEnabled alwaysBounceVertical={false} contentContainerStyle={styles.page}>
            {item && renderItem(item)}
          </ScrollView>
        );
      }}
    />
  </View>
);

const styles = StyleSheet.create({ band: { height: pagerHeight }, page: { flexGrow: 1 } });
