import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormScroll } from '@/components/form/FormScroll';
import { Button } from '@/components/view/Button';
import { ForgotPassword } from '@/core/screens/login/ForgotPassword';
import { belowFocus, LoginFields } from '@/core/screens/login/LoginFields';
import { type LoginProps, type LoginState, useLogin } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';
import { font, radius, space } from '@/Themes/tokens';
import { CompanyLines } from '../parts/CompanyLines';
import { Forgotten } from '../parts/Forgotten';
import { Progress } from '../parts/Progress';
import { Logo, Rosette } from '../parts/pictures';
import { VersionLine } from '../parts/VersionLine';
import { Greeting } from './Greeting';
import { plainWay } from './plainWay';

/** The form rises from below the edition's picture. */
export function LoginBRW({ onLoginCallBack }: LoginProps) {
  const { primary, light, white } = useColors();
  const insets = useSafeAreaInsets();
  const login = useLogin(plainWay, onLoginCallBack);
  return (
    <FormScroll
      bottomOffset={belowFocus}
      style={{ backgroundColor: primary }}
      contentContainerStyle={[styles.page, { paddingTop: insets.top }]}
    >
      <View style={styles.picture}>
        <Rosette color={white} size={200} />
      </View>
      <Animated.View
        entering={SlideInDown.duration(400)}
        style={[styles.sheet, { backgroundColor: light, paddingBottom: insets.bottom + space.l }]}
      >
        <VersionLine />
        {login.reset ? <ForgotPassword {...login.reset} /> : <Form login={login} />}
      </Animated.View>
    </FormScroll>
  );
}

function Form({ login }: { login: LoginState }) {
  const signIn = () => {
    Keyboard.dismiss();
    void login.onLoginPress();
  };
  return (
    <>
      <Logo size={64} />
      <Progress login={login} />
      <Greeting />
      <LoginFields login={login} />
      <Forgotten onPress={login.onForgotten} style={styles.link} />
      <Button title="Đăng nhập" onPress={signIn} />
      <CompanyLines />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  picture: { flexGrow: 1, justifyContent: 'center' },
  sheet: { padding: space.l, gap: space.m, borderTopLeftRadius: radius.l * 1.5, borderTopRightRadius: radius.l * 1.5 },
  link: { fontSize: font.small, fontStyle: 'italic', textDecorationLine: 'underline' },
});
