/*
 * Shows 5000 sample stores in a grouped, searchable list. The search field and GroupedList share
 * one piece of state: typing changes it, and the list receives the text with the names of the
 * fields to search. The page itself does no filtering or grouping.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { GroupedList } from '@/components/list/GroupedList';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { type SampleStore, stores } from './samples';

/**
 * Built at module level, like levels and searchIn, so that each keystroke passes the same
 * references and not 5000 new rows.
 */
const rows = stores(5000);
/**
 * The order is the nesting: province outside, district inside. With as const the field names stay
 * literal types instead of widening to string.
 */
const levels = [{ by: 'province' }, { by: 'district' }] as const;
const searchIn = ['shopName', 'shopCode', 'address'] as const;

export function ListPage() {
  const [search, setSearch] = useState('');
  return (
    <View style={{ flex: 1 }}>
      <View style={styles.head}>
        <FormGroup
          editable
          placeholder="Tìm kiếm cửa hàng"
          iconName="search"
          value={search}
          handleChangeForm={setSearch}
          containerStyle={{ flex: 1 }}
        />
      </View>
      <GroupedList
        rows={rows}
        levels={levels}
        search={search}
        searchIn={searchIn}
        renderRow={(store, index) => <StoreRow store={store} number={index + 1} />}
      />
    </View>
  );
}

/**
 * A component of its own because it calls a hook, which a plain renderRow callback should not do.
 * The number arrives already counted from 1.
 */
function StoreRow({ store, number }: { store: SampleStore; number: number }) {
  const { light, surface, greylight } = useColors();
  return (
    <View style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
      <AppText>{`${number}. ${store.shopName}`}</AppText>
      <AppText style={{ fontSize: font.small, color: greylight }}>{`${store.shopCode} · ${store.address}`}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: space.s, padding: space.s },
  row: { minHeight: 60, justifyContent: 'center', paddingHorizontal: space.l, borderBottomWidth: 1, gap: 2 },
});
