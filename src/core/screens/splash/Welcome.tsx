import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Animation } from '@/components/animation/Animation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { AppNameBuild, companyFooter, officeApp } from '@/editions/config';
import { fontWeightBold, scaleSize } from '@/Themes/sizes';
import { font, space } from '@/Themes/tokens';
import { lookOf } from './looks';

const { animation, height, loop } = lookOf(AppNameBuild);
const isOffice = AppNameBuild === officeApp;
const [company = '', address] = companyFooter;

/** What an edition's home shows for its first moments. */
export function Welcome() {
  const colors = useColors();
  const insets = useSafeAreaInsets();
  const { ground, name, line } = isOffice
    ? { ground: colors.light, name: colors.accent, line: colors.dark }
    : { ground: colors.primary, name: colors.white, line: colors.white };
  return (
    <View style={[styles.page, { backgroundColor: ground }]}>
      <Animation source={animation} loop={loop} color={name} style={{ width: '100%', height }} />
      {!isOffice && <AppText style={[styles.welcome, { color: colors.white }]}>Welcome</AppText>}
      <View style={[styles.company, { bottom: insets.bottom + 20 }]}>
        <AppText style={[styles.name, { color: name }]}>{isOffice ? company.toUpperCase() : company}</AppText>
        <AppText style={[styles.address, { color: line }]}>{address}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.l },
  welcome: { fontSize: scaleSize(40), fontWeight: '300', letterSpacing: 1 },
  company: { position: 'absolute', left: 20, right: 20, alignItems: 'center', gap: space.xs },
  name: { fontWeight: fontWeightBold, textAlign: 'center' },
  address: { fontSize: font.small, fontWeight: '300', textAlign: 'center' },
});
