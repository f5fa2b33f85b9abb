import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryHomeBellun } from '@/dashboards/home/editions/bellun';
import { HomeSummary } from '@/dashboards/home/HomeSummary';
import { FunctionCard } from '../parts/FunctionCard';
import { HomeBar } from '../parts/HomeBar';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
import { MenuHomeBellun } from './MenuHomeBellun';

export const HomeBellun = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { surface } = useColors();
  const { navigation, isSyncing, sync } = home;
  return (
    <View style={[styles.page, { backgroundColor: surface }]}>
      <HomeBar navigation={navigation} />
      <HomeSummary of={SummaryHomeBellun} navigation={navigation} isSyncing={isSyncing} sync={sync} />
      <FunctionCard style={styles.menu}>
        <MenuHomeBellun {...home} />
      </FunctionCard>
      <SyncNote isSyncing={isSyncing} title="Đang đồng bộ dữ liệu hệ thống" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  menu: { width: '95%', alignSelf: 'center' },
});
