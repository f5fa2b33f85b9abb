import { ScrollView, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { OverlayHost } from '@/core/overlay/overlay';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { AppNameBuild } from '@/editions/config';
import { type Edition, editions } from '@/editions/config/editions';
import { space, touch } from '@/Themes/tokens';
import { pages } from './gallery';
import { storeWith } from './storeWith';

interface Look {
  page?: string;
  dark?: boolean;
  /** Code of the edition whose colours are shown. */
  edition?: string;
}

/** Shows the shared components in their states, in light and dark and in the colours of any edition. */
export function GalleryScreen({ navigation, route }: ScreenProps<Look | undefined>) {
  const { page = '', dark = false, edition = AppNameBuild } = route.params ?? {};
  const state = useAppState((whole) => whole);
  const change = (look: Look) => navigation.setParams(look);
  const Content = pages[page]?.();
  return (
    <Provider store={storeWith(state, dark, edition)}>
      <OverlayHost>
        <HeaderCustom
          title={Content ? page : 'Thư viện giao diện'}
          leftFunc={!!Content && (() => change({ page: '' }))}
          iconRight={dark ? 'sun' : 'moon'}
          rightFunc={() => change({ dark: !dark })}
        />
        <EditionColors chosen={edition} onChoose={(code) => change({ edition: code })} />
        <Page>{Content ? <Content /> : <PageNames onChoose={(name) => change({ page: name })} />}</Page>
      </OverlayHost>
    </Provider>
  );
}

function EditionColors({ chosen, onChoose }: { chosen: string; onChoose: (code: string) => void }) {
  const { light, dark } = useColors();
  return (
    <ScrollView horizontal style={{ flexGrow: 0, backgroundColor: light }} showsHorizontalScrollIndicator={false}>
      {Object.values<Edition>(editions).map(({ code, name, color }) => (
        <Press key={code} aria-label={name} onPress={() => onChoose(code)} style={styles.edition}>
          <View style={[styles.color, { backgroundColor: color }, code === chosen && { borderColor: dark }]} />
        </Press>
      ))}
    </ScrollView>
  );
}

function PageNames({ onChoose }: { onChoose: (name: string) => void }) {
  const { light, surface } = useColors();
  return (
    <ScrollView>
      {Object.keys(pages).map((name) => (
        <Press
          key={name}
          onPress={() => onChoose(name)}
          style={[styles.row, { backgroundColor: light, borderBottomColor: surface }]}
        >
          <AppText>{name}</AppText>
          <Icon name="chevron-right" size={12} />
        </Press>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  edition: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
  color: { width: 26, height: 26, borderRadius: 13, borderWidth: 3, borderColor: 'transparent' },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.l,
    borderBottomWidth: 1,
  },
});
