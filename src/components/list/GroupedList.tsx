import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, use, useDeferredValue, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, useWindowDimensions, type View } from 'react-native';
import { FaultPlace, FaultRow, isAbout, Reveal } from '@/components/form/fault';
import { FoldContext, useFoldingHeader } from '@/components/tabs/fold';
import { EmptyState } from '@/components/view/EmptyState';
import { type finder, searched } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { headed, type Item, type Level } from './headed';
import { PullDown } from './pullDown';
import { Scroller } from './scroller';

interface Props<Row> {
  /** Sorted by the fields of the levels. */
  rows: readonly Row[];
  /** Names the rows: a refusal leads to the one that it is about, and other rows are seen from their top. */
  id?: keyof Row;
  levels?: readonly Level<Row>[];
  /** The longer list that the rows are from, when a group that has begun there before them has no heading here. */
  whole?: readonly Row[];
  renderRow: (row: Row, index: number) => ReactElement;
  /** The place of the row at which a list without headings opens. */
  first?: number;
  /** Rows that stand side by side, of a list without headings. */
  columns?: number;
  /**
   * Keeps the rows that hold this text in one of the fields `searchIn`, whatever its case and tone marks. Without
   * fields the rows are those that it has found. Either way they are seen from their top.
   */
  search?: string;
  searchIn?: readonly (keyof Row)[];
  /** Searches in another way. */
  find?: typeof finder;
  /** Stands in the place of rows while there are none; "" leaves it empty. */
  empty?: string;
  /** A change of it draws the rows in view again. */
  extraData?: unknown;
  refreshing?: boolean;
  /** Pulling the list down refreshes it; `refreshTitle` says what happens. */
  onRefresh?: () => void;
  refreshTitle?: string;
  header?: ReactElement;
  footer?: ReactElement;
}

const noLevels: readonly never[] = [];

/** Thousands of rows under headings, of which only those in view exist. */
export function GroupedList<Row extends object>({
  rows,
  id,
  levels = noLevels,
  whole,
  renderRow,
  first,
  columns,
  search = '',
  searchIn,
  find,
  empty = 'Không có dữ liệu',
  refreshing = false,
  onRefresh,
  refreshTitle,
  header,
  footer,
  ...rest
}: Props<Row>) {
  const list = useRef<FlashListRef<Item<Row>>>(null);
  const folding = useFoldingHeader();
  /** What lies over the first rows. */
  const covered = use(FoldContext)?.top;

  // The letter that was typed shows at once, the rows it finds a moment later.
  const wanted = useDeferredValue(search);
  const shown = searchIn ? searched(rows, wanted, searchIn, find) : rows;
  const items = headed(shown, levels, whole);

  const fault = use(FaultPlace);
  const goal = useRef<typeof fault>(undefined);
  const [reached, setReached] = useState<typeof fault>();
  // After any drawing: the row may come into the list only once a search ends.
  useEffect(() => {
    if (!id || !fault || fault === goal.current) return;
    const index = items.findIndex((item) => 'row' in item && isAbout(fault, item.row, id));
    if (index < 0) return;
    goal.current = fault;
    const way = list.current?.scrollToIndex({
      index,
      animated: false,
      ...(covered ? { viewOffset: -covered } : { viewPosition: 0.2 }),
    });
    void way?.then(() => setReached(fault));
  });
  // On the way the field would take the cursor in a row that is then used for another one.
  const isThere = !fault?.at.row || fault === reached;

  const last = useRef({ wanted, shown });
  /** What a search or a filter finds is seen from its top. One row may come or go where the user is. */
  useEffect(() => {
    const before = last.current;
    last.current = { wanted, shown };
    const hasOthers =
      id && (Math.abs(shown.length - before.shown.length) > 1 || shown[0]?.[id] !== before.shown[0]?.[id]);
    const isLeading = !!fault && fault === goal.current && fault !== reached;
    if ((wanted !== before.wanted || hasOthers) && !isLeading) {
      list.current?.scrollToOffset({ offset: 0, animated: false });
    }
  });

  const window = useWindowDimensions();
  /** A row may be higher than the window, and the field at its end; a message is about to take room below. */
  const reveal = (field: View | TextInput | null) =>
    field?.measureInWindow((_x, y, _width, height) => {
      const tooLow = y + height - window.height * 0.6;
      const now = list.current?.getAbsoluteLastScrollOffset() ?? 0;
      if (tooLow > 0) list.current?.scrollToOffset({ offset: now + tooLow, animated: true });
    });

  return (
    <FaultPlace value={isThere ? fault : undefined}>
      <Reveal value={reveal}>
        <FlashList
          ref={list}
          data={items}
          numColumns={columns}
          // Not `initialScrollIndex`: rows below it come to lie over each other.
          onLoad={() => void (first && list.current?.scrollToIndex({ index: first, animated: false }))}
          getItemType={(item) => ('row' in item ? 'row' : item.level)}
          renderItem={({ item }) => {
            if (!('row' in item)) return <GroupHeading {...item} />;
            const row = renderRow(item.row, item.index);
            return id ? (
              <FaultRow row={item.row} id={id}>
                {row}
              </FaultRow>
            ) : (
              row
            );
          }}
          renderScrollComponent={Scroller}
          keyboardShouldPersistTaps="handled"
          onScrollBeginDrag={Keyboard.dismiss}
          ListHeaderComponent={header}
          ListFooterComponent={footer}
          ListEmptyComponent={empty ? <EmptyState text={empty} /> : null}
          // Rows above it get their height only on the way up, which must not move those in view.
          keyExtractor={first === undefined ? undefined : (_, place) => String(place)}
          maintainVisibleContentPosition={{ disabled: first === undefined }}
          refreshControl={onRefresh && <PullDown refreshing={refreshing} title={refreshTitle} onRefresh={onRefresh} />}
          {...rest}
          {...folding}
        />
      </Reveal>
    </FaultPlace>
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

const styles = StyleSheet.create({
  heading: { fontSize: font.small, fontWeight: '700', paddingHorizontal: space.l, paddingVertical: space.s },
});
