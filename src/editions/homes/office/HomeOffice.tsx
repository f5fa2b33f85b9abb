import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryOffice } from '@/dashboards/home/editions/office';
import { FramedSummary } from '../parts/FramedSummary';
import { openDrawer } from '../parts/Header';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { HeaderOffice } from './HeaderOffice';
import { MenuOffice } from './MenuOffice';

export const HomeOffice = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { surface } = useColors();
  const { bottom } = useSafeAreaInsets();
  const { navigation, isSyncing, sync } = home;
  return (
    <View style={[styles.page, { backgroundColor: surface }]}>
      <HeaderOffice navigation={navigation} onShowMenu={() => openDrawer(navigation)} />
      <ScrollView
        refreshControl={<PullDown refreshing={false} title="Cập nhật dữ liệu..." onRefresh={sync} />}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <MenuOffice {...home} />
        <LoadingView isLoading={isSyncing} title="Đang đồng bộ dữ liệu hệ thống" />
        <FramedSummary Summary={SummaryOffice} navigation={navigation} isSyncing={isSyncing} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
