import { StyleSheet, View } from 'react-native';
import { LoadingView } from '@/components/loading/LoadingView';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryHome } from '@/dashboards/home/editions/gln';
import { HomeBar } from '../parts/HomeBar';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { SummaryArea, tabbedHeight } from '../parts/SummaryArea';
import { useTracking } from '../parts/useTracking';
import { MenuHomeGLN } from './MenuHomeGLN';

export function HomeGLN({ navigation }: ScreenProps) {
  useTracking();
  return <HomeLife navigation={navigation} Page={Page} />;
}

function Page(home: HomeState) {
  const { light } = useColors();
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <HomeBar navigation={home.navigation} />
      <LoadingView isHome isLoading={home.isSyncing} />
      <SummaryArea {...home} Summary={SummaryHome} style={styles.summary} />
      <MenuHomeGLN {...home} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  summary: { height: tabbedHeight },
});
