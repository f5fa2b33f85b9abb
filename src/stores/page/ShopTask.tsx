import { ScrollView, StyleSheet } from 'react-native';
import { Attendant } from '@/attendance/cards/Attendant';
import { EmptyState } from '@/components/view/EmptyState';
import { KPIList } from '@/menus/KPIList';
import { storeSettings } from '@/storage/visits/storeSettings';
import { space } from '@/Themes/tokens';
import { askNote } from './notes/askNote';
import type { StoreTab } from './types';
import { useVisit } from './useVisit';
import { VisitOptions } from './VisitOptions';

/** What there is to do during a visit: the attendance, then the reports. */
export function ShopTask({ navigation, store }: StoreTab) {
  const { visit, state, retry } = useVisit(store);
  if (state === 'failed') return <EmptyState text="Không mở được dữ liệu ghé thăm" onRetry={retry} />;
  if (state === 'opening') return null;
  return (
    <ScrollView contentContainerStyle={styles.tab}>
      <Attendant navigation={navigation} noteAttendant={(kind, title) => askNote(kind, title, store)} />
      <VisitOptions navigation={navigation} visit={visit} settings={storeSettings(store)} />
      <KPIList navigation={navigation} store={store} visit={visit} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ tab: { flexGrow: 1, gap: space.l, paddingVertical: space.l } });
