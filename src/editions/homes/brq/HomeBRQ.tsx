import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { Frame } from '@/core/view/Frame';
import { QuickViewBRW } from '@/dashboards/home/editions/ferrox';
import { radius, space } from '@/Themes/tokens';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import { HomeLife } from '../parts/HomeLife';
import type { HomeState } from '../parts/home';
import { ScrolledHome } from '../parts/ScrolledHome';
import { TitleBar } from '../parts/TitleBar';
import { MenuTovrin } from '../tovrin/MenuTovrin';

export const HomeBRQ = ({ navigation }: ScreenProps) => <HomeLife navigation={navigation} Page={Page} />;

function Page(home: HomeState) {
  const { light } = useColors();
  return (
    <ScrolledHome
      {...home}
      ground="surface"
      bar={<TitleBar navigation={home.navigation} ground="light" iconLeft="align-right" />}
    >
      <View style={[styles.panel, { backgroundColor: light }]}>
        {/* The menu is needed whatever a server sends here. */}
        <Frame instead={() => null}>
          <QuickViewBRW navigation={home.navigation} />
        </Frame>
      </View>
      <FunctionsTitle />
      <MenuBRW {...home} />
    </ScrolledHome>
  );
}

export const MenuBRW = (home: HomeState) => <MenuTovrin {...home} look={{ tile: 'light', first: 'dark' }} />;

const styles = StyleSheet.create({
  panel: {
    minHeight: 250,
    padding: space.s,
    borderBottomLeftRadius: radius.l * 2,
    borderBottomRightRadius: radius.l * 2,
  },
});
