import { ScrollView, StyleSheet } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import type { Navigation } from '@/core/navigation/navigation';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import type { StoreOfDay } from '@/storage/visits/dayStores';
import { More } from '@/stores/cards/ShopOneMore';
import { useHomeStores } from '@/stores/cards/useHomeStores';
import { useOpenStore } from '@/stores/list/useOpenStore';
import { space } from '@/Themes/tokens';
import { showAttendance } from './AttendanceSheet';
import { attendancePairs } from './pairs';
import { StoreOfToday } from './StoreOfToday';

interface Props {
  navigation: Navigation;
  shops: unknown;
}

const cards = 3;

/** The first stores of the day, one below the other, and a button that opens the list of all. */
export function ShopOneMoreJorvek({ navigation, shops }: Props) {
  const { stores, position, read } = useHomeStores(navigation, shops);
  const open = useOpenStore(navigation);
  const showVisit = async (store: StoreOfDay) =>
    showAttendance(attendancePairs(await AttendantAPI.GetAttendant(store, Number(store.auditDate))));
  return (
    <ScrollView
      refreshControl={<PullDown refreshing={false} title="Cập nhật cửa hàng..." onRefresh={() => void read()} />}
      contentContainerStyle={styles.list}
    >
      {stores.slice(0, cards).map((store) => (
        <StoreOfToday
          key={store.id}
          store={store}
          me={position}
          onPress={() => open(store)}
          onDone={() => showVisit(store)}
        />
      ))}
      {stores.length > cards && <More onPress={() => navigation.navigate('ShopList')} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { gap: space.m, padding: space.m } });
