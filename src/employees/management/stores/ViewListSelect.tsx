import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { GroupedList } from '@/components/list/GroupedList';
import { Button } from '@/components/view/Button';
import { useFocus } from '@/core/events/hooks';
import { removeDuplicate } from '@/core/format/lists';
import { phrase } from '@/core/format/text';
import { useWayBack } from '@/core/navigation/leaving';
import { useAppState, useColors } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { openAddress } from '@/platform/outside';
import type { ManagedEmployee } from '@/storage/employee/Employee';
import { MapApp } from '@/stores/map/MapApp';
import { space } from '@/Themes/tokens';
import { chosenStores, type EmployeeStoreRow } from './choice';
import { StoreCard } from './StoreCard';

const byEmployee = [
  {
    by: 'employeeId',
    title: ({ employeeName, employeeCode }: EmployeeStoreRow) => phrase`${employeeName} - ${employeeCode}`,
  },
] as const;

const showOnWeb = ({ latitude, longitude }: EmployeeStoreRow) =>
  openAddress(`https://www.google.com/maps/search/?api=1&query=${latitude},${longitude}`).catch((error) =>
    console.log(`map: ${error}`),
  );

/** The stores that are ticked today in the lists of all employees, under one another or on a map. */
export function ViewListSelect({ employees }: { employees: readonly ManagedEmployee[] }) {
  const { red } = useColors();
  const menuId = useAppState((state) => state.kpiinfo.id);
  const { data: stores, reload } = useLoaded(() => chosenStores(employees, menuId), employees);
  useFocus(() => void reload());
  const [isMap, setMap] = useState(false);
  const leaveMap = () => setMap(false);
  useWayBack(isMap, leaveMap);

  const card = (store: EmployeeStoreRow, onPress?: () => void) => (
    <StoreCard store={store} onPress={onPress}>
      {/* Not every store has a position. */}
      {!!Number(store.latitude) && (
        <ButtonAction iconName="location" iconColor={red} onPress={() => showOnWeb(store)} />
      )}
    </StoreCard>
  );
  if (!stores) return;
  if (!isMap) {
    return (
      <GroupedList
        rows={stores}
        levels={byEmployee}
        empty="Chưa chọn cửa hàng nào hôm nay"
        renderRow={(store) => card(store, () => setMap(true))}
      />
    );
  }
  return (
    <View style={styles.map}>
      <Button kind="plain" icon="chevron-left" title="Quay lại" onPress={leaveMap} style={styles.back} />
      <MapApp slist={removeDuplicate(stores, 'shopId')} renderStore={(store) => card(store)} />
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  back: { alignSelf: 'flex-start', margin: space.xs },
});
