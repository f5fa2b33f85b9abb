import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryHBN } from '@/dashboards/home/editions/halbrin';
import { Figures } from '@/dashboards/home/HomeSummary';
import { openDrawer } from '../parts/Header';
import { HomeLife } from '../parts/HomeLife';
import { HomeScroll } from '../parts/HomeScroll';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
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
        <HomeScroll sync={sync}>
          <MenuHomeHBN {...home} />
          <Figures of={SummaryHBN} navigation={navigation} isSyncing={isSyncing} />
        </HomeScroll>
      </View>
      <SyncNote isSyncing={isSyncing} title="Đang đồng bộ dữ liệu hệ thống" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden' },
});
