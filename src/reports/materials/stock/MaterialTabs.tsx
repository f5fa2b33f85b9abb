/*
 * Shows groups of rows as tabs, with one `GroupedList` for each page. The caller owns the open
 * index and draws the rows, while the refresh props are passed through to the list.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import type { Tab } from '@/components/tabs/TabBar';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { space } from '@/Themes/tokens';

interface Props<Row extends object> {
  tabs: readonly (Tab & { rows: readonly Row[] })[];
  index: number;
  onIndex: (index: number) => void;
  /**
   * `index` is the position within `rows`, and `rows` is the full list of that tab, so a row can
   * be compared with its neighbours.
   */
  renderRow: (row: Row, index: number, rows: readonly Row[]) => ReactElement;
  refreshing?: boolean;
  /** Pulling a list down loads the material again. */
  onRefresh?: () => void;
}

/** Material by its groups, each a page of its own. */
export function MaterialTabs<Row extends object>({ tabs, index, onIndex, renderRow, ...refresh }: Props<Row>) {
  // No list is drawn in this case, so there is nothing to pull down for `onRefresh` either.
  if (!tabs.length) return <EmptyState text="Không có vật liệu" />;
  return (
    <Tabs
      tabs={tabs}
      index={index}
      onIndex={onIndex}
      renderPage={({ rows }) => (
        <GroupedList
          rows={rows}
          renderRow={(row, index) => renderRow(row, index, rows)}
          header={<View style={styles.top} />}
          footer={<View style={styles.end} />}
          refreshTitle="Đang tải dữ liệu..."
          {...refresh}
        />
      )}
    />
  );
}

/**
 * The footer leaves 120 of empty space, so the last row can be scrolled up from the lower edge.
 */
const styles = StyleSheet.create({ top: { height: space.s }, end: { height: 120 } });
