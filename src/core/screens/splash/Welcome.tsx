import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Animation } from '@/components/animation/Animation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { company, edition } from '@/editions/config';
import { fontWeightBold, scaleSize } from '@/Themes/sizes';
import { font, space } from '@/Themes/tokens';
import { look } from './looks';
import { rosetteAnimation } from './rosette';

const animation = rosetteAnimation(edition.rosette, look.speed);

/** What an edition's home shows for its first moments. */
export function Welcome() {
  const palette = useColors();
  const insets = useSafeAreaInsets();
  const { height, loop, greeting, colors } = look;
  const name = { color: palette[colors.name] };
  return (
    <View style={[styles.page, { backgroundColor: palette[colors.ground] }]}>
      <Animation source={animation} loop={loop} color={name.color} style={{ width: '100%', height }} />
      {!!greeting && <AppText style={[styles.welcome, name]}>{greeting}</AppText>}
      <View style={[styles.company, { bottom: insets.bottom + 20 }]}>
        <AppText style={[styles.name, name]}>{look.company}</AppText>
        <AppText style={[styles.address, { color: palette[colors.line] }]}>{company.street}</AppText>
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
