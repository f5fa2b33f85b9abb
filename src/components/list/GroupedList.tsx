import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useDeferredValue, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useFoldingHeader } from '@/components/tabs/fold';
import { finder } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { headed, type Item, type Level } from './headed';

export interface GroupedListHandle {
  /** Scrolls to a row by its place among the shown rows. */
  scrollToRow: (index: number) => void;
}

interface Props<Row> {
  ref?: Ref<GroupedListHandle>;
  /** Sorted by the fields of the levels. */
  rows: readonly Row[];
  levels?: readonly Level<Row>[];
  renderRow: (row: Row, index: number) => ReactElement;
  /** Keeps the rows that hold this text in one of the fields `searchIn`, whatever its case and tone marks. */
  search?: string;
  searchIn?: readonly (keyof Row)[];
  /** Stands in the place of rows while there are none. */
  empty?: string;
  /** A change of it draws the rows in view again. */
  extraData?: unknown;
  refreshing?: boolean;
  onRefresh?: () => void;
  header?: ReactElement;
  footer?: ReactElement;
}

const noLevels: readonly never[] = [];

/** Thousands of rows under headings, of which only those in view exist. */
export function GroupedList<Row extends object>(props: Props<Row>) {
  const { rows, levels = noLevels, renderRow, search = '', searchIn = noLevels, empty = 'Không có dữ liệu' } = props;
  const list = useRef<FlashListRef<Item<Row>>>(null);
  const folding = useFoldingHeader();

  // The letter that was typed shows at once, the rows it finds a moment later.
  const wanted = useDeferredValue(search);
  const found = finder(wanted);
  const shown = rows.filter((row) => found(...searchIn.map((field) => row[field])));
  const items = headed(shown, levels);

  useImperativeHandle(props.ref, () => ({
    scrollToRow: (place) => {
      const index = items.findIndex((item) => 'row' in item && item.index === place);
      if (index >= 0) void list.current?.scrollToIndex({ index, animated: true });
    },
  }));

  useEffect(() => {
    if (wanted) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [wanted]);

  return (
    <FlashList
      ref={list}
      data={items}
      extraData={props.extraData}
      getItemType={(item) => ('row' in item ? 'row' : item.level)}
      renderItem={({ item }) => ('row' in item ? renderRow(item.row, item.index) : <GroupHeading {...item} />)}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      refreshing={props.refreshing}
      onRefresh={props.onRefresh}
      ListHeaderComponent={props.header}
      ListFooterComponent={props.footer}
      ListEmptyComponent={<Empty text={empty} />}
      maintainVisibleContentPosition={{ disabled: true }}
      {...folding}
    />
  );
}

function GroupHeading({ heading, level }: { heading: string; level: number }) {
  const colors = useColors();
  const look = level ? { color: colors.greylight } : { color: colors.accent, backgroundColor: colors.surface };
  return (
    <AppText role="heading" style={[styles.heading, look]}>
      {heading}
    </AppText>
  );
}

function Empty({ text }: { text: string }) {
  const { greylight } = useColors();
  return <AppText style={[styles.empty, { color: greylight }]}>{text}</AppText>;
}

const styles = StyleSheet.create({
  heading: { fontSize: font.small, fontWeight: '700', paddingHorizontal: space.l, paddingVertical: space.s },
  empty: { textAlign: 'center', padding: space.xxl },
});
