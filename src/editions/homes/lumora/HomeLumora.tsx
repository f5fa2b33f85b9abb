/*
 * Draws a home with a title bar that stays in place above one scroll of figures, today's stores
 * and the menu. `HomeLumora` hands `Page` to `HomeLife`, and `Page` deals out the `HomeState` it
 * receives: `sync` to the scroll, `isSyncing` to the figures and the note, `menus` to the store
 * card.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { FiguresLumora } from '@/dashboards/home/editions/lumora';
import { Figures } from '@/dashboards/home/HomeSummary';
import { ShopOneMore } from '@/stores/cards/ShopOneMore';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import { HomeLife } from '../parts/HomeLife';
import { HomeScroll } from '../parts/HomeScroll';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
import { TitleBar } from '../parts/TitleBar';
import { MenuLumora } from './MenuLumora';

export const HomeLumora = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  // `home` is also kept whole, because `MenuLumora` takes all of it.
  const { navigation, menus, isSyncing, sync } = home;
  const { light } = useColors();
  // `SyncNote` is a sibling of the scroll, not its child, so it does not move away with the
  // content.
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <TitleBar navigation={navigation} />
      <HomeScroll sync={sync}>
        <Figures of={FiguresLumora} navigation={navigation} isSyncing={isSyncing} />
        <FunctionsTitle text="Hôm nay" />
        <ShopOneMore navigation={navigation} shops={menus} />
        <FunctionsTitle style={styles.centred} />
        <MenuLumora {...home} />
      </HomeScroll>
      <SyncNote isSyncing={isSyncing} title="Đang đồng bộ dữ liệu..." />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, centred: { textAlign: 'center' } });
