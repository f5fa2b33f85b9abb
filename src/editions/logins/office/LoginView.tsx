import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { Button } from '@/components/view/Button';
import type { LoginState } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { APPNAME } from '@/editions/config';
import { radius, space } from '@/Themes/tokens';
import { CompanyLines } from '../parts/CompanyLines';
import { Forgotten } from '../parts/Forgotten';
import { Ground } from '../parts/Ground';
import { Logo } from '../parts/pictures';
import { VersionLine } from '../parts/VersionLine';
import { FieldInput } from './FieldInput';

export function LoginView({ login }: { login: LoginState }) {
  const { white, primary, greylight } = useColors();
  const password = useRef<TextInputInstance>(null);
  const [isShown, setShown] = useState(false);
  const forgotten = () => {
    login.setPassword('');
    login.onForgotten();
  };
  return (
    <Ground color={primary}>
      <AppText role="heading" style={[styles.title, { color: white }]}>
        {APPNAME}
      </AppText>
      <View style={[styles.frame, { borderColor: white }]}>
        <Logo color={white} size={72} />
      </View>
      <FieldInput
        title="Tên đăng nhập"
        defaultValue={login.username}
        autoComplete="username"
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => password.current?.focus()}
        onChangeText={login.setUsername}
      />
      <FieldInput
        title="Mật khẩu"
        defaultValue={login.password}
        autoComplete="current-password"
        inputRef={password}
        isPassword={!isShown}
        iconRight={isShown ? 'eye' : 'eye-slash'}
        iconColorRight={isShown ? primary : greylight}
        onRightIcon={() => setShown(!isShown)}
        onSubmitEditing={login.onLoginPress}
        onChangeText={login.setPassword}
      />
      <VersionLine title="Phiên bản" color={white} />
      <Button title="Đăng nhập" busy={login.busy} onPress={login.onLoginPress} style={styles.button} />
      <Forgotten onPress={forgotten} align="center" style={{ color: white }} />
      <View style={styles.company}>
        <CompanyLines color={white} />
      </View>
    </Ground>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 32, fontWeight: '700', textAlign: 'center', marginTop: 'auto' },
  frame: { alignSelf: 'center', padding: space.l, borderWidth: 2, borderRadius: radius.round },
  button: { borderColor: '#fff', borderRadius: radius.round },
  company: { marginTop: 'auto' },
});
