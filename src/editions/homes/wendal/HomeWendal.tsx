import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/components/view/Gradient';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { DEFAULT_LIGHT_COLOR } from '@/editions/config';
import { HomeLife } from '../parts/HomeLife';
import { HomeScroll } from '../parts/HomeScroll';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
import { HeaderHome } from './HeaderHome';
import { MenuHome } from './MenuHome';

export const HomeWendal = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { primary, light } = useColors();
  return (
    <View style={[styles.page, { backgroundColor: primary }]}>
      <Gradient from={primary} to={DEFAULT_LIGHT_COLOR} />
      <HeaderHome navigation={home.navigation} />
      <View style={[styles.menu, { backgroundColor: light }]}>
        <HomeScroll sync={home.sync}>
          <MenuHome {...home} />
        </HomeScroll>
      </View>
      <SyncNote isSyncing={home.isSyncing} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  menu: { flex: 1, paddingHorizontal: 6, borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden' },
});
