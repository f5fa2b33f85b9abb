import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StoreFilters } from '@/components/chips/StoreFilters';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { space } from '@/Themes/tokens';
import type { StatusFilter } from './statuses';

interface Payload {
  itemFilter: StatusFilter;
  /** Called at every choice, so that the list behind the sheet changes at once. */
  onFilter: (change: Partial<StatusFilter>) => void;
}

export function ActionFilter({ payload }: SheetProps<Payload>) {
  const [itemFilter, setFilter] = useState(payload.itemFilter);
  const filter = (change: Partial<StatusFilter>) => {
    setFilter((known) => ({ ...known, ...change }));
    payload.onFilter(change);
  };
  return (
    <View style={styles.filter}>
      <SheetTitle>Lọc theo</SheetTitle>
      <StoreFilters
        title="Ngày báo cáo"
        icon="calendar-alt"
        orders={['Mới nhất', 'Cũ nhất']}
        filter={itemFilter}
        onFilter={filter}
      />
    </View>
  );
}

export const showSettings = registerSheet('statistical-setting', ActionFilter);

const styles = StyleSheet.create({ filter: { gap: space.m, paddingBottom: space.l } });
