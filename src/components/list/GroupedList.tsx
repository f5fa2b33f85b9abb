import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, use, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInputInstance, useWindowDimensions, type ViewInstance } from 'react-native';
import { FaultPlace, FaultRow, isAbout, Reveal } from '@/components/form/fault';
import { FoldContext, useFoldingHeader } from '@/components/tabs/fold';
import { EmptyState } from '@/components/view/EmptyState';
import { type finder, searched } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLater } from '@/core/view/useLater';
import { font, space } from '@/Themes/tokens';
import { headed, type Item, type Level } from './headed';
import { PullDown } from './pullDown';
import { RowView } from './RowView';
import { RowIndex } from './rowIndex';
import { Scroller } from './scroller';

interface Props<Row> {
  /** Sorted by the fields of the levels. */
  rows: readonly Row[];
  /**
   * The column that identifies rows. With it, the list scrolls to a row that a check refuses, and shows a new set of
   * rows from the top.
   */
  id?: keyof Row;
  levels?: readonly Level<Row>[];
  /** The longer list from which the rows are taken. A group whose first row is missing here gets no heading. */
  whole?: readonly Row[];
  /**
   * The list reuses the view of one row for another. What a row keeps by itself, such as the focus of a text field or a
   * scroll position, needs a `key`; without one, long lists scroll faster.
   */
  renderRow: (row: Row, index: number) => ReactElement;
  /** Index of the row at which the list opens. Only for lists without headings. */
  first?: number;
  /** Number of rows side by side. Only for lists without headings. */
  columns?: number;
  /**
   * Shows only rows with this text in one of the fields `searchIn`, ignoring case and tone marks. Without `searchIn`,
   * the caller has to filter the rows. Either way, a new search shows the list from the top.
   */
  search?: string;
  searchIn?: readonly (keyof Row)[];
  /** Replaces the usual search. */
  find?: typeof finder;
  /** Shown when there are no rows; "" shows nothing. */
  empty?: string;
  /** A new value draws the visible rows again. */
  extraData?: unknown;
  refreshing?: boolean;
  /** Pulling the list down refreshes it; `refreshTitle` says what happens. */
  onRefresh?: () => void;
  refreshTitle?: string;
  header?: ReactElement;
  footer?: ReactElement;
}

const noLevels: readonly never[] = [];

/** A list for thousands of rows, with headings. Only the visible rows are rendered. */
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
  /** Height of the header that covers the first rows. */
  const covered = use(FoldContext)?.top;

  // The letter that was typed shows at once, the rows it finds a moment later.
  const wanted = useLater(search);
  const shown = searchIn ? searched(rows, wanted, searchIn, find) : rows;
  const items = headed(shown, levels, whole);

  const fault = use(FaultPlace);
  const goal = useRef<typeof fault>(undefined);
  const [reached, setReached] = useState<typeof fault>();
  // Runs after every render, because the row may only appear in the list once a search ends.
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
  // While the list scrolls, the field would take the focus in a row view that is then reused for another row.
  const isThere = !fault?.at.row || fault === reached;

  const last = useRef({ wanted, shown });
  /**
   * Shows the results of a search or filter from the top. If one row is added or removed below the first, the list
   * stays where it is.
   */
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
  /**
   * Scrolls a field out of the lower part of the window. Its row may be higher than the window, and a message is about
   * to take room at the bottom.
   */
  const reveal = (field: ViewInstance | TextInputInstance | null) =>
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
          // With `initialScrollIndex`, rows below that one would overlap.
          onLoad={() => void (first && list.current?.scrollToIndex({ index: first, animated: false }))}
          getItemType={(item) => ('row' in item ? 'row' : item.level)}
          renderItem={({ item }) => {
            if (!('row' in item)) return <GroupHeading {...item} />;
            const row = <RowIndex value={item.index}>{renderRow(item.row, item.index)}</RowIndex>;
            return id ? (
              <FaultRow row={item.row} id={id}>
                {row}
              </FaultRow>
            ) : (
              row
            );
          }}
          CellRendererComponent={RowView}
          renderScrollComponent={Scroller}
          keyboardShouldPersistTaps="handled"
          onScrollBeginDrag={Keyboard.dismiss}
          ListHeaderComponent={header}
          ListFooterComponent={footer}
          ListEmptyComponent={empty ? <EmptyState text={empty} /> : null}
          // With `first`, the rows above it are measured only when the user scrolls up, which must not move the visible
          // rows.
          keyExtractor={first === undefined ? undefined : (_, index) => String(index)}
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
