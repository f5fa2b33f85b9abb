import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLetterScale } from '@/core/view/fitted';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { LoginFields } from './LoginFields';
import { PrivacyPage } from './PrivacyPage';
import { PR0VIDER } from './social/social';
import type { LoginState } from './useLogin';

export function LoginForm({ login }: { login: LoginState }) {
  const { busy, onLoginPress, SignInWithOut, onForgotten } = login;
  const colors = useColors();
  // With this width, the longer name has room. Otherwise the buttons are below each other.
  const minWidth = 130 * useLetterScale();
  return (
    <>
      <LoginFields login={login} />
      <Button title="Đăng nhập" busy={busy} onPress={onLoginPress} />
      <Press onPress={onForgotten} style={styles.forgotten}>
        <AppText style={{ color: colors.accent }}>Quên mật khẩu?</AppText>
      </Press>
      <View style={styles.or}>
        <View style={[styles.line, { backgroundColor: colors.grayLight }]} />
        <AppText style={styles.small}>hoặc đăng nhập bằng</AppText>
        <View style={[styles.line, { backgroundColor: colors.grayLight }]} />
      </View>
      <View style={styles.providers}>
        {([PR0VIDER.F, PR0VIDER.G] as const).map((provider) => (
          <Button
            key={provider}
            kind="quiet"
            icon={`logo-${provider.toLowerCase()}`}
            title={provider}
            disabled={busy}
            onPress={() => SignInWithOut(provider)}
            style={{ flex: 1, minWidth }}
          />
        ))}
      </View>
      <PrivacyPage />
    </>
  );
}

const styles = StyleSheet.create({
  forgotten: { minHeight: touch, alignItems: 'center', justifyContent: 'center' },
  or: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  line: { flex: 1, height: 1 },
  small: { fontSize: font.small },
  providers: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
});
