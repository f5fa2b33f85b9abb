import { Image, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { TopViewDunmaro } from '@/dashboards/home/editions/dunmaro';
import { Figures } from '@/dashboards/home/HomeSummary';
import { company } from '@/editions/config';
import { font, space } from '@/Themes/tokens';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import { HomeLife } from '../parts/HomeLife';
import { HomeScroll } from '../parts/HomeScroll';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';
import { TitleBar } from '../parts/TitleBar';
import { MenuHomeDunmaro } from './MenuHomeDunmaro';

export const HomeDunmaro = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { light } = useColors();
  return (
    <View style={[styles.page, { backgroundColor: light }]}>
      <TitleBar navigation={home.navigation} iconLeft="bars" sign="user" />
      <HomeScroll sync={home.sync}>
        <FunctionsTitle text="Xem nhanh" />
        <Figures of={TopViewDunmaro} navigation={home.navigation} isSyncing={home.isSyncing} />
        <FunctionsTitle />
        <MenuHomeDunmaro {...home} />
        <Footer />
      </HomeScroll>
      <SyncNote isSyncing={home.isSyncing} title="Đang đồng bộ dữ liệu" />
    </View>
  );
}

/** Who runs the field service. */
export function Footer() {
  const { danger, light, accent } = useColors();
  const ink = { color: readable(danger, light) };
  return (
    <View style={styles.footer}>
      <Image source={company.logo} tintColor={accent} resizeMode="repeat" style={styles.logo} />
      <AppText style={[styles.name, ink]}>{company.legalName}</AppText>
      <AppText style={[styles.street, ink]}>{company.street}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  footer: { minHeight: 100, justifyContent: 'center', alignItems: 'center', padding: space.m },
  // Not 100%, which on a phone leaves out the padding.
  logo: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto', opacity: 0.1 },
  name: { fontWeight: '700', textAlign: 'center' },
  street: { fontSize: font.small, textAlign: 'center' },
});
