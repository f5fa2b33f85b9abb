import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullDown } from '@/components/list/pullDown';
import { LoadingView } from '@/components/loading/LoadingView';
import { Gradient } from '@/components/view/Gradient';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { DEFAULT_LIGHT_COLOR } from '@/editions/config';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { HeaderHome } from './HeaderHome';
import { MenuHome } from './MenuHome';

export const HomeWendal = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { primary, light } = useColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { backgroundColor: primary }]}>
      <Gradient from={primary} to={DEFAULT_LIGHT_COLOR} />
      <HeaderHome navigation={home.navigation} />
      <View style={[styles.menu, { backgroundColor: light }]}>
        <ScrollView
          refreshControl={<PullDown refreshing={false} title="Cập nhật dữ liệu..." onRefresh={home.sync} />}
          contentContainerStyle={{ paddingBottom: bottom }}
        >
          <LoadingView isLoading={home.isSyncing} title="Đang tải dữ liệu" />
          <MenuHome {...home} />
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  menu: { flex: 1, paddingHorizontal: 6, borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden' },
});
