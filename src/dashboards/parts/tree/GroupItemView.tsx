import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import { RowView } from '@/components/list/RowView';
import { Scroller } from '@/components/list/scroller';
import { EmptyState } from '@/components/view/EmptyState';
import { isOn } from '@/core/format/read';
import { FoldedRow } from '../FoldedRow';
import { SearchLine } from '../SearchLine';
import { type Entry, entriesOf, type Opened } from './entries';
import { ProductLine, SaleLine } from './lines';
import type { DetailGroup } from './rows';

interface Props {
  dataMain: readonly DetailGroup[];
  reload: () => unknown;
  /** Shown when there are no groups. */
  empty?: string;
}

const hints = { search: 'Tìm kiếm dữ liệu', lineSearch: 'Tìm kiếm sản phẩm' };

/** Shows groups, their subgroups and lines as a tree. It is a single list, so that it can be long. */
export function GroupItemView({ dataMain, reload, empty = 'Không có dữ liệu' }: Props) {
  const { height } = useWindowDimensions();
  const list = useRef<FlashListRef<Entry>>(null);
  const [choice, choose] = useState<Opened>({});
  // The server says which group is open until the user opens one, and again after a reload.
  const isCurrent = choice.group && dataMain.includes(choice.group);
  const opened = isCurrent ? choice : { group: dataMain.find(({ isChoose }) => isOn(isChoose)) };
  const entries = entriesOf(dataMain, opened);

  const showOpened = useEffectEvent(() => {
    const index = entries.findIndex((entry) => entry.kind === 'group' && entry.group === choice.group);
    const offset = list.current?.getLayout(index)?.y;
    if (offset !== undefined) list.current?.scrollToOffset({ offset, animated: true });
  });
  const { group, isClosed, subGroup } = choice;
  // biome-ignore lint/correctness/useExhaustiveDependencies: scroll to the group whenever something is opened or closed
  useEffect(() => showOpened(), [group, isClosed, subGroup]);

  const draw = (entry: Entry) => {
    switch (entry.kind) {
      case 'group': {
        const { n1, subn1, iconG1, totalSaleValue } = entry.group;
        return (
          <FoldedRow
            icon={iconG1}
            name={n1}
            texts={[subn1, totalSaleValue]}
            isOpen={entry.isOpen}
            onPress={() => choose({ group: entry.group, isClosed: entry.isOpen })}
          />
        );
      }
      case 'subGroup': {
        const { g2, n2, subn2, iconG2, TotalSaleValue } = entry.subGroup;
        return (
          <FoldedRow
            isInside
            icon={iconG2 || 'reorder-three'}
            name={n2}
            texts={[subn2, TotalSaleValue]}
            isOpen={entry.isOpen}
            onPress={() => choose({ ...opened, lineSearch: '', subGroup: entry.isOpen ? null : String(g2) })}
          />
        );
      }
      case 'search':
        return (
          <SearchLine
            placeholder={hints[entry.of]}
            value={opened[entry.of] ?? ''}
            onChange={(text) =>
              // A new search among the subgroups resets which of them is open, and the search in it.
              choose(entry.of === 'search' ? { group: opened.group, search: text } : { ...opened, lineSearch: text })
            }
          />
        );
      case 'product':
        return <ProductLine line={entry.line} />;
      case 'sale':
        return <SaleLine {...entry} />;
    }
  };
  return (
    <FlashList
      ref={list}
      data={entries}
      getItemType={({ kind }) => kind}
      renderItem={({ item }) => draw(item)}
      CellRendererComponent={RowView}
      renderScrollComponent={Scroller}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: true }}
      ListEmptyComponent={<EmptyState text={empty} />}
      // Room below the last group, so that it can scroll to the top, too.
      ListFooterComponent={<View style={{ height: entries.length ? height / 1.2 : 0 }} />}
      refreshControl={<PullDown refreshing={false} onRefresh={() => void reload()} />}
    />
  );
}
