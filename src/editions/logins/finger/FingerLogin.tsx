import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBrowser } from '@/components/browser/useBrowser';
import { Icon } from '@/components/icon/Icon';
import { Button } from '@/components/view/Button';
import { LoginFields } from '@/core/screens/login/LoginFields';
import type { LoginState } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { APPNAME, company, edition } from '@/editions/config';
import { font, radius, shadow, space, touch } from '@/Themes/tokens';
import { CompanyLines } from '../parts/CompanyLines';
import { Forgotten } from '../parts/Forgotten';
import { LoginPage } from '../parts/LoginPage';
import { FloatingProgress } from '../parts/Progress';
import { VersionLine } from '../parts/VersionLine';

interface Props {
  login: LoginState;
  name?: string;
  /** Behind the title. */
  shape?: ReactNode;
  /** The link to a new password stands below the button. */
  isLinkBelow?: boolean;
  /** Other ways to sign in. */
  children: ReactNode;
}

/** A sign-in form on a card, with the edition's colour behind it. */
export function FingerLogin({ login, name = APPNAME.toLowerCase(), shape, isLinkBelow, children }: Props) {
  const colors = useColors();
  const { fill, ink } = filled(colors.primary);
  return (
    <LoginPage login={login} ground={fill} foot={<CompanyLines color={ink} />}>
      <View style={styles.band}>
        {shape}
        <AppText role="heading" style={[styles.title, { color: ink }]}>
          Đăng nhập {name}
        </AppText>
        <Terms color={ink} />
      </View>
      <View style={[styles.card, { backgroundColor: colors.light }]}>
        {/* The field begins with the name in lower case, but the name is saved and sent as it was typed. */}
        <LoginFields login={login} name={{ defaultValue: login.username.toLowerCase() }} />
        {!isLinkBelow && <Forgotten onPress={login.onForgotten} title="Lấy lại mật khẩu ?" />}
        <Button title="Đăng nhập" onPress={() => void login.onLoginPress()} />
        {isLinkBelow && (
          <Forgotten onPress={login.onForgotten} title="Lấy lại mật khẩu ?" align="center" style={styles.underlined} />
        )}
        <View style={styles.divider}>
          <View style={[styles.line, { backgroundColor: colors.grayLight }]} />
          <Icon name="info-circle" size={16} color={colors.greylight} />
          <View style={[styles.line, { backgroundColor: colors.grayLight }]} />
        </View>
        <View style={styles.ways}>{children}</View>
        <VersionLine />
        <FloatingProgress login={login} />
      </View>
    </LoginPage>
  );
}

const terms = { urlPage: edition.privacyPage, pageName: 'Điều khoản & chính sách' };

function Terms({ color }: { color: string }) {
  const { show, browser } = useBrowser();
  return (
    <>
      <Press role="link" onPress={() => show(terms)} style={styles.terms}>
        <AppText style={[styles.small, { color }]}>
          Bằng việc đăng nhập bạn đã đồng ý với
          <AppText style={[styles.page, { color }]}> Điều khoản & điều kiện </AppText> cùng
          <AppText style={[styles.page, { color }]}>
            {' '}
            chính sách bảo mật chia sẻ thông tin của {company.shortName}
          </AppText>
        </AppText>
      </Press>
      {browser}
    </>
  );
}

const styles = StyleSheet.create({
  band: { gap: space.xs, paddingBottom: space.s },
  title: { fontSize: 30, fontWeight: '700' },
  terms: { minHeight: touch, justifyContent: 'center' },
  small: { fontSize: font.small, lineHeight: 20 },
  page: { fontSize: font.small, fontStyle: 'italic', textDecorationLine: 'underline' },
  card: { padding: space.l, borderRadius: radius.l, gap: space.m, boxShadow: shadow.raised },
  underlined: { textDecorationLine: 'underline' },
  divider: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  line: { flex: 1, height: 1 },
  ways: { flexDirection: 'row', justifyContent: 'center', gap: space.l },
});
