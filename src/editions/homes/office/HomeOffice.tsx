/*
 * Draws a home with the menu first and the figures below it, in one scroll under a header that
 * stays in place. `Page` receives the `HomeState` from `HomeLife`; its `sync` goes to the scroll
 * and, through the menu, to the note shown when there are no functions.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { SummaryOffice } from '@/dashboards/home/editions/office';
import { Figures } from '@/dashboards/home/HomeSummary';
import { openDrawer } from '../parts/Header';
import { HomeLife } from '../parts/HomeLife';
import { HomeScroll } from '../parts/HomeScroll';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
import { HeaderOffice } from './HeaderOffice';
import { MenuOffice } from './MenuOffice';

export const HomeOffice = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { surface } = useColors();
  const { navigation, isSyncing, sync } = home;
  // The header and `SyncNote` are outside `HomeScroll`, so they stay in view however far the
  // content is scrolled.
  return (
    <View style={[styles.page, { backgroundColor: surface }]}>
      <HeaderOffice navigation={navigation} onShowMenu={() => openDrawer(navigation)} />
      <HomeScroll sync={sync} title="Cập nhật dữ liệu...">
        <MenuOffice {...home} />
        <Figures of={SummaryOffice} navigation={navigation} isSyncing={isSyncing} />
      </HomeScroll>
      <SyncNote isSyncing={isSyncing} title="Đang đồng bộ dữ liệu hệ thống" />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
