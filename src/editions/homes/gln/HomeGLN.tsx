import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryHome } from '@/dashboards/home/editions/gln';
import { HomeSummary } from '@/dashboards/home/HomeSummary';
import { HomeBar } from '../parts/HomeBar';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
import { useTracking } from '../parts/useTracking';
import { MenuHomeGLN } from './MenuHomeGLN';

export function HomeGLN({ navigation }: ScreenProps) {
  useTracking();
  return <HomeLife navigation={navigation} Page={Page} />;
}

function Page(home: HomeState) {
  const { light } = useColors();
  const { navigation, isSyncing, sync } = home;
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <HomeBar navigation={navigation} />
      <HomeSummary of={SummaryHome} navigation={navigation} isSyncing={isSyncing} sync={sync} />
      <MenuHomeGLN {...home} />
      <SyncNote isHome isSyncing={isSyncing} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
