import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryKembly } from '@/dashboards/home/editions/kembly';
import { Figures } from '@/dashboards/home/HomeSummary';
import { openDrawer } from '../parts/Header';
import { HomeLife } from '../parts/HomeLife';
import { HomeScroll } from '../parts/HomeScroll';
import type { HomeState } from '../parts/home';
import { useTracking } from '../parts/useTracking';
import { HeaderKembly } from './HeaderKembly';
import { MenuHomeKembly } from './MenuHomeKembly';

export function HomeKembly({ navigation }: ScreenProps) {
  useTracking();
  return <HomeLife navigation={navigation} Page={Page} />;
}

function Page(home: HomeState) {
  const { light } = useColors();
  const { navigation, isSyncing, sync } = home;
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <HeaderKembly navigation={navigation} onShowMenu={() => openDrawer(navigation)} />
      <HomeScroll sync={sync}>
        <MenuHomeKembly {...home} />
        <Figures of={SummaryKembly} isDrawnAnew navigation={navigation} isSyncing={isSyncing} />
      </HomeScroll>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
