import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { Figures } from '@/dashboards/home/HomeSummary';
import { QuickViewFerrox } from '@/dashboards/home/quickView/TargetPages';
import { ShopOneMore } from '@/stores/cards/ShopOneMore';
import { deviceHeight } from '@/Themes/sizes';
import { font, radius, space, touch } from '@/Themes/tokens';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import { HomeLife } from '../parts/HomeLife';
import { HomeScroll } from '../parts/HomeScroll';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
import { TitleBar } from '../parts/TitleBar';
import { useStoresToday } from '../parts/useStoresToday';
import { MenuFerrox } from './MenuFerrox';

export const HomeFerrox = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { primary, light } = useColors();
  const { navigation, menus, isSyncing, sync } = home;
  const shops = useStoresToday(menus);
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <TitleBar navigation={navigation} />
      <HomeScroll sync={sync}>
        <View style={[styles.band, { backgroundColor: primary }]}>
          <View style={[styles.figures, { backgroundColor: light }]}>
            <Figures of={QuickViewFerrox} navigation={navigation} isSyncing={isSyncing} />
          </View>
        </View>
        <FunctionsTitle />
        <MenuFerrox {...home} />
        <View style={styles.today}>
          <AppText role="heading" style={styles.title}>
            Công việc hôm nay
          </AppText>
          <Press role="link" onPress={() => navigation.navigate('ShopList')} style={styles.more}>
            <AppText style={styles.link}>Mở rộng</AppText>
          </Press>
        </View>
        {shops.length > 0 && <ShopOneMore navigation={navigation} shops={shops} />}
      </HomeScroll>
      <SyncNote isSyncing={isSyncing} title="Đang đồng bộ dữ liệu..." />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  band: {
    minHeight: deviceHeight * 0.3,
    padding: space.s,
    borderBottomLeftRadius: radius.l + space.s,
    borderBottomRightRadius: radius.l + space.s,
  },
  figures: { flex: 1, borderRadius: radius.l, overflow: 'hidden' },
  today: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: space.l },
  title: { fontSize: font.title, fontWeight: '700' },
  more: { minHeight: touch, justifyContent: 'center' },
  link: { fontStyle: 'italic', textDecorationLine: 'underline' },
});
