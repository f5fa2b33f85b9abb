import { ScrollView, StyleSheet, View } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryHBN } from '@/dashboards/home/editions/halbrin';
import { deviceHeight } from '@/Themes/sizes';
import { FramedSummary } from '../parts/FramedSummary';
import { openDrawer } from '../parts/Header';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { HeaderHBN } from './HeaderHBN';
import { MenuHomeHBN } from './MenuHomeHBN';

export const HomeHBN = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { primary, light } = useColors();
  const { navigation, isSyncing, sync } = home;
  return (
    <View style={[styles.page, { backgroundColor: primary }]}>
      <HeaderHBN navigation={navigation} onShowMenu={() => openDrawer(navigation)} />
      <View style={[styles.content, { backgroundColor: light }]}>
        <ScrollView
          refreshControl={<PullDown refreshing={false} title="Cập nhật dữ liệu..." onRefresh={sync} />}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.end}
        >
          <LoadingView isLoading={isSyncing} title="Đang đồng bộ dữ liệu hệ thống" />
          <MenuHomeHBN {...home} />
          <FramedSummary Summary={SummaryHBN} navigation={navigation} isSyncing={isSyncing} />
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden' },
  end: { paddingBottom: deviceHeight / 5 },
});
