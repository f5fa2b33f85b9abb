import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Card } from '@/components/view/Card';
import { listIn } from '@/core/format/read';
import { phrase, plainFinder, searched } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import { useLater } from '@/core/view/useLater';
import { font, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { SearchLine } from '../../parts/SearchLine';

/** A store that has sold nothing. */
export interface InactiveStoreRow {
  ShopId?: Cell;
  ShopCode?: Cell;
  ShopName?: Cell;
  Address?: Cell;
  LevelName?: Cell;
  ShopFormat?: Cell;
  DealerName?: Cell;
  AreaVN?: Cell;
  /** JSON: who works there. */
  listEmployee?: string | null;
}

const searchIn = ['ShopName', 'ShopCode', 'Address', 'LevelName', 'AreaVN', 'DealerName', 'listEmployee'] as const;

export function ViewDetailDashboard({ stores }: { stores: InactiveStoreRow[] }) {
  const [search, setSearch] = useState('');
  const wanted = useLater(search);
  return (
    <>
      <SearchLine placeholder="Tìm kiếm" value={search} onChange={setSearch} />
      <FlatList
        // A new search shows its results from the top.
        key={wanted}
        data={searched(stores, wanted, searchIn, plainFinder)}
        keyExtractor={({ ShopId }, index) => `${ShopId} ${index}`}
        renderItem={({ item }) => <Store store={item} />}
        keyboardShouldPersistTaps="handled"
      />
    </>
  );
}

function Store({ store }: { store: InactiveStoreRow }) {
  const employees = listIn<{ EmployeeName?: Cell; EmployeeCode?: Cell }>(store.listEmployee) ?? [];
  return (
    <Card style={styles.store}>
      <AppText style={styles.name}>{phrase`${store.ShopCode} - ${store.ShopName}`}</AppText>
      <AppText>{store.Address}</AppText>
      {(['LevelName', 'ShopFormat', 'DealerName', 'AreaVN'] as const).map(
        (field) => !!store[field] && <AppText key={field}>{store[field]}</AppText>,
      )}
      {employees.length > 0 && <AppText style={styles.name}>Nhân viên</AppText>}
      {employees.map(({ EmployeeName, EmployeeCode }) => (
        <AppText key={EmployeeCode} style={styles.employee}>{phrase`${EmployeeName} - ${EmployeeCode}`}</AppText>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  store: { marginHorizontal: space.l, marginTop: space.m },
  name: { fontWeight: '600' },
  employee: { fontSize: font.small },
});
