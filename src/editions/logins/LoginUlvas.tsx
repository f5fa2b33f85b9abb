import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBrowser } from '@/components/browser/useBrowser';
import { Icon } from '@/components/icon/Icon';
import { Button } from '@/components/view/Button';
import { online } from '@/core/checks/checks';
import { LoginFields } from '@/core/screens/login/LoginFields';
import { mayReset } from '@/core/screens/login/mayReset';
import { commonWay, isEntered, type SignInWay, tellsOfToken } from '@/core/screens/login/signInWay';
import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { APPNAME, edition } from '@/editions/config';
import { font, space, touch } from '@/Themes/tokens';
import { CompanyLines } from './parts/CompanyLines';
import { LoginPage } from './parts/LoginPage';
import { FloatingProgress } from './parts/Progress';
import { Rosette } from './parts/pictures';
import { VersionLine } from './parts/VersionLine';

const way: SignInWay = {
  ...commonWay,
  trims: ['username', 'password'],
  checks: [
    tellsOfToken,
    isEntered('username', 'Bạn chưa nhập tên đăng nhập!', 'toast', 'ten dang nhap'),
    isEntered('password', 'Mật khẩu không được để trống!', 'toast', 'mat khau'),
  ],
  resetChecks: [mayReset('info'), online('info')],
};

/** Whoever signs in must have accepted the terms. */
export function LoginUlvas({ onLoginCallBack }: LoginProps) {
  const login = useLogin(way, onLoginCallBack);
  const { accent } = useColors();
  const [accept, setAccept] = useState(false);
  const signIn = () => void login.onLoginPress();
  return (
    <LoginPage login={login} foot={<CompanyLines />}>
      <Rosette />
      <AppText role="heading" style={[styles.title, { color: accent }]}>
        Đăng nhập {APPNAME}
      </AppText>
      <LoginFields login={login} secret={{ onSubmitEditing: accept ? signIn : undefined }} />
      <Terms isAccepted={accept} onTurn={() => setAccept(!accept)} />
      <View style={styles.buttons}>
        <Button kind="quiet" title="Lấy lại mật khẩu" onPress={login.onForgotten} style={styles.button} />
        <Button title="Đăng nhập" disabled={!accept} onPress={signIn} style={styles.button} />
      </View>
      <VersionLine />
      <FloatingProgress login={login} />
    </LoginPage>
  );
}

const terms = { urlPage: edition.privacyPage, pageName: 'Điều khoản & chính sách' };

function Terms({ isAccepted, onTurn }: { isAccepted: boolean; onTurn: () => void }) {
  const { accent } = useColors();
  const { show, browser } = useBrowser();
  return (
    <View style={styles.terms}>
      <Press
        role="checkbox"
        aria-checked={isAccepted}
        aria-label="Đồng ý với điều khoản"
        onPress={onTurn}
        style={styles.box}
      >
        <Icon type="ionicon" name={isAccepted ? 'checkbox' : 'square-outline'} size={24} color={accent} />
      </Press>
      <Press role="link" onPress={() => show(terms)} style={styles.words}>
        <AppText style={styles.small}>
          Bằng việc đăng nhập bạn đã đồng ý với{' '}
          <AppText style={[styles.small, styles.underlined]}>
            Điều khoản, điều kiện cùng chính sách bảo mật chia sẽ thông tin của ứng dụng
          </AppText>
        </AppText>
      </Press>
      {browser}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: font.large, fontWeight: '700', textAlign: 'center' },
  terms: { flexDirection: 'row', alignItems: 'center' },
  box: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, minHeight: touch, justifyContent: 'center' },
  small: { fontSize: font.small },
  underlined: { textDecorationLine: 'underline' },
  buttons: { flexDirection: 'row', gap: space.s },
  button: { flex: 1 },
});
