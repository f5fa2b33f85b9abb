import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { finder } from '@/core/format/text';
import { space } from '@/Themes/tokens';
import { ItemWarehouse } from './ItemWarehouse';
import { isReported, searchIn, type WarehouseReportRow } from './rows';

interface Props {
  rows: readonly WarehouseReportRow[];
  onChange: (row: WarehouseReportRow) => void;
}

/** The warehouses that serve the store. A search also finds the others. */
export function ScreenListResult({ rows, onChange }: Props) {
  const [search, setSearch] = useState<string>();
  const found = finder(search ?? '');
  const shown = rows.filter((row) =>
    search === undefined ? isReported(row) : found(...searchIn.map((field) => row[field])),
  );
  return (
    <View style={{ flex: 1 }}>
      <View style={styles.search}>
        <SearchField placeholder="Tìm kiếm kho" value={search ?? ''} onChange={setSearch} />
      </View>
      <GroupedList
        rows={shown}
        id="WareHouseId"
        empty="Chưa chọn kho"
        footer={<View style={styles.end} />}
        renderRow={(row, index) => (
          <ItemWarehouse
            item={row}
            index={index}
            onChange={(changed) => {
              setSearch(undefined);
              onChange(changed);
            }}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  search: { padding: space.l, paddingBottom: space.s },
  // Lets the user scroll the last rows out from under the button.
  end: { height: 180 },
});
