/*
 * Draws a home in two parts, header and summary above and the menu below. `Page` takes the
 * `HomeState` from `HomeLife` and gives both parts `isSyncing` and `sync`. Outside a sync it also
 * has the employee's profile checked, which may lead to the profile screen.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryMYR } from '@/dashboards/home/editions/myrro';
import { HomeSummary } from '@/dashboards/home/HomeSummary';
import { useOnSync } from '@/dashboards/home/summaries/useOnSync';
import { openDrawer } from '../parts/Header';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
import { askForProfile } from './askForProfile';
import { HeaderMYR } from './HeaderMYR';
import { MenuHomeMYR } from './MenuHomeMYR';
import { switcherHeight } from './Switcher';

export const HomeMYR = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { primary } = useColors();
  const { navigation, isSyncing, sync } = home;
  // `||` ends the callback while a sync is running, so the server is asked about the profile only
  // when `isSyncing` is false. The navigation is handed over as a callback and runs from the
  // dialog, if one is shown.
  useOnSync(isSyncing, () => isSyncing || askForProfile(() => navigation.navigate('Profile')));
  return (
    <View style={[styles.page, { backgroundColor: primary }]}>
      <View style={styles.top}>
        <HeaderMYR navigation={navigation} onShowMenu={() => openDrawer(navigation)} />
        <HomeSummary
          of={SummaryMYR}
          isDrawnAnew
          navigation={navigation}
          isSyncing={isSyncing}
          sync={sync}
          style={styles.summary}
        />
      </View>
      <View style={styles.menu}>
        <MenuHomeMYR {...home} />
      </View>
      <SyncNote isSyncing={isSyncing} />
    </View>
  );
}

/**
 * The switcher is 80 points high and begins 40 above the menu. The summary's bottom margin of 80 /
 * 2 = 40 keeps its lower edge from being covered.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  // On a low screen, the cards take as much as they need.
  top: { minHeight: '50%' },
  menu: { flex: 1 },
  summary: { flexGrow: 1, height: 240, marginBottom: switcherHeight / 2 },
});
