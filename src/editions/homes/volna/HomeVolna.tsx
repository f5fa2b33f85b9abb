import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { Summary } from '@/dashboards/home/editions/volna';
import { HomeSummary } from '@/dashboards/home/HomeSummary';
import { space } from '@/Themes/tokens';
import { FunctionCard } from '../parts/FunctionCard';
import { HomeBar } from '../parts/HomeBar';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { MenuHomeVolna } from './MenuHomeVolna';

/** The home of Volna and Dravo. */
export const HomeVolna = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { homebackground } = useColors();
  const { navigation, isSyncing, sync } = home;
  return (
    <View style={[styles.page, { backgroundColor: homebackground }]}>
      <HomeBar navigation={navigation} />
      <HomeSummary
        of={Summary}
        isDrawnAnew
        navigation={navigation}
        isSyncing={isSyncing}
        sync={sync}
        style={styles.summary}
      />
      <FunctionCard style={styles.menu}>
        <MenuHomeVolna {...home} />
      </FunctionCard>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  summary: { height: '35%', minHeight: 272 },
  menu: { marginHorizontal: space.s },
});
