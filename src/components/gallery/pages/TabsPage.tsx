import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { Tabs } from '@/components/tabs/Tabs';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { stores } from './samples';

const rows = stores(400);
const tabs = [...new Set(rows.map(({ province }) => province))].map((title) => {
  const own = rows.filter(({ province }) => province === title);
  return { key: title, title, count: own.length, rows: own };
});
const levels = [{ by: 'district' }] as const;

export function TabsPage() {
  const colors = useColors();
  const [index, setIndex] = useState(0);
  return (
    <Tabs
      tabs={tabs}
      index={index}
      onIndex={setIndex}
      header={
        <View style={[styles.header, { backgroundColor: colors.light }]}>
          <AppText style={styles.figure}>{`${rows.length} cửa hàng`}</AppText>
          <AppText style={{ fontSize: font.small, color: colors.greylight }}>Phần này gấp lại khi cuộn xuống</AppText>
        </View>
      }
      renderPage={(tab) => (
        <GroupedList
          rows={tab.rows}
          levels={levels}
          renderRow={(store) => (
            <View style={[styles.row, { backgroundColor: colors.light, borderColor: colors.surface }]}>
              <AppText>{store.shopName}</AppText>
            </View>
          )}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  header: { padding: space.l, gap: space.xs },
  figure: { fontSize: font.large, fontWeight: '700' },
  row: { minHeight: 52, justifyContent: 'center', paddingHorizontal: space.l, borderBottomWidth: 1 },
});
