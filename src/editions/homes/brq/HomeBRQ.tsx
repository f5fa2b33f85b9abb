import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { Figures } from '@/dashboards/home/HomeSummary';
import { QuickViewBRW } from '@/dashboards/home/quickView/TargetPages';
import { radius, space } from '@/Themes/tokens';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import { HomeLife } from '../parts/HomeLife';
import { HomeScroll } from '../parts/HomeScroll';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
import { TitleBar } from '../parts/TitleBar';
import { MenuTovrin } from '../tovrin/MenuTovrin';

export const HomeBRQ = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { light, surface } = useColors();
  return (
    <View style={[styles.page, { backgroundColor: surface }]}>
      <TitleBar navigation={home.navigation} ground="light" iconLeft="align-right" />
      <HomeScroll sync={home.sync}>
        <View style={[styles.panel, { backgroundColor: light }]}>
          <Figures of={QuickViewBRW} navigation={home.navigation} isSyncing={home.isSyncing} />
        </View>
        <FunctionsTitle />
        <MenuBRW {...home} />
      </HomeScroll>
      <SyncNote isSyncing={home.isSyncing} title="Đang đồng bộ dữ liệu..." />
    </View>
  );
}

export const MenuBRW = (home: HomeState) => <MenuTovrin {...home} look={{ tile: 'light', first: 'dark' }} />;

const styles = StyleSheet.create({
  page: { flex: 1 },
  panel: {
    minHeight: 250,
    padding: space.s,
    borderBottomLeftRadius: radius.l * 2,
    borderBottomRightRadius: radius.l * 2,
  },
});
