import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryKembly } from '@/dashboards/home/editions/kembly';
import { FramedSummary } from '../parts/FramedSummary';
import { openDrawer } from '../parts/Header';
import { HomeLife } from '../parts/HomeLife';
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
  const { bottom } = useSafeAreaInsets();
  const { navigation, isSyncing, sync } = home;
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <HeaderKembly navigation={navigation} onShowMenu={() => openDrawer(navigation)} />
      <ScrollView
        refreshControl={<PullDown refreshing={false} title="Cập nhật dữ liệu..." onRefresh={sync} />}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <MenuHomeKembly {...home} />
        {isSyncing ? (
          <LoadingView isLoading title=" " />
        ) : (
          <FramedSummary Summary={SummaryKembly} navigation={navigation} isSyncing={isSyncing} />
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
