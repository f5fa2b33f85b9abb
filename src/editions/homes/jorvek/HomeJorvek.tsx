import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryJorvek } from '@/dashboards/home/editions/jorvek';
import { HomeSummary } from '@/dashboards/home/HomeSummary';
import { openDrawer } from '../parts/Header';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { useTracking } from '../parts/useTracking';
import { HeaderJorvek } from './HeaderJorvek';
import { MenuHomeJorvek } from './MenuHomeJorvek';

export function HomeJorvek({ navigation }: ScreenProps) {
  useTracking();
  return <HomeLife navigation={navigation} Page={Page} />;
}

function Page(home: HomeState) {
  const { light } = useColors();
  const { navigation, isSyncing, sync } = home;
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <View style={styles.top}>
        <HeaderJorvek navigation={navigation} onShowMenu={() => openDrawer(navigation)} />
        <HomeSummary
          of={SummaryJorvek}
          isDrawnAnew
          navigation={navigation}
          isSyncing={isSyncing}
          sync={sync}
          style={styles.summary}
        />
      </View>
      <View style={styles.menu}>
        <MenuHomeJorvek {...home} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // On a low screen, the cards take as much as they need.
  top: { minHeight: '42%' },
  summary: { flexGrow: 1, height: 252 },
  menu: { flex: 1 },
});
