import { type ReactElement, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { FaultPlace, isAbout, useOnFault } from '@/components/form/fault';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { space } from '@/Themes/tokens';
import type { Stock } from './useStock';

interface Props<Item extends object> {
  stock: Stock<Item>;
  /** Identifies the material, so that a refusal can lead to it. */
  id?: keyof Item;
  columns?: number;
  /** Called when a group is pressed. Default: opens the group. */
  onGroup?: (group: number) => void;
  /** Pulling the list down loads the stock again. */
  canPull?: boolean;
  renderRow: (item: Item, index: number) => ReactElement;
}

/** A search, the groups of a stock, and the material of one of them. */
export function GroupedStock<Item extends object>({ stock, id, columns, onGroup, canPull, renderRow }: Props<Item>) {
  const { groups, group, rows, chips, search, isLoading, isKnown, reload } = stock;
  const refresh = () => void reload();

  useOnFault(use(FaultPlace), (fault) => {
    const index = groups.findIndex(({ items }) => items.some((item) => id && isAbout(fault, item, id)));
    if (index >= 0) stock.showAll(index);
  });

  if (isLoading && !groups.length) return <LoadingView isLoading title="Đang cập nhật dữ liệu" />;
  return (
    <View style={styles.stock}>
      <View style={styles.search}>
        <SearchField placeholder="Tìm kiếm sản phẩm" value={search} onChange={stock.find} />
      </View>
      <ChipBar chips={chips} chosen={[group]} onPress={({ id }) => (onGroup ?? stock.open)(id)} />
      {groups.length === 0 && <NoRows text="Không có vật liệu" isKnown={isKnown} onRetry={refresh} />}
      {groups.length > 0 && (
        <GroupedList
          // With this key, the list starts at the top when the group changes.
          key={group}
          rows={rows}
          id={id}
          columns={columns}
          renderRow={renderRow}
          refreshing={isLoading}
          onRefresh={canPull ? refresh : undefined}
          footer={<View style={styles.end} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  stock: { flex: 1 },
  search: { padding: space.l, paddingBottom: space.s },
  end: { height: 120 },
});
