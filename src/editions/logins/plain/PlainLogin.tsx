import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { LoginFields } from '@/core/screens/login/LoginFields';
import type { LoginState } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { APPNAME } from '@/editions/config';
import { font, space } from '@/Themes/tokens';
import { CompanyLines } from '../parts/CompanyLines';
import { Forgotten } from '../parts/Forgotten';
import { LoginPage } from '../parts/LoginPage';
import { Rosette } from '../parts/pictures';
import { VersionLine } from '../parts/VersionLine';

interface Props {
  login: LoginState;
  picture?: ReactNode;
  title?: string;
  /** Under the title. */
  line?: string;
  fields?: ReactNode;
  button?: ReactNode;
  /** Shown below the button. The link for a forgotten password above the button is then left out. */
  below?: ReactNode;
}

/** A picture, a title and the form. */
export function PlainLogin({ login, picture, title = `Đăng nhập ${APPNAME}`, line, fields, button, below }: Props) {
  const { accent } = useColors();
  const foot = (
    <>
      <VersionLine />
      <CompanyLines />
    </>
  );
  return (
    <LoginPage login={login} foot={foot}>
      <View style={styles.head}>
        {picture ?? <Rosette />}
        <AppText role="heading" style={[styles.title, { color: accent }]}>
          {title}
        </AppText>
        {!!line && <AppText>{line}</AppText>}
      </View>
      {fields ?? <LoginFields login={login} />}
      {!below && <Forgotten onPress={login.onForgotten} />}
      {button ?? <Button title="Đăng nhập" busy={login.busy} onPress={login.onLoginPress} />}
      {below}
    </LoginPage>
  );
}

const styles = StyleSheet.create({
  head: { gap: space.xs, paddingBottom: space.s },
  title: { fontSize: font.large + 4, fontWeight: '700' },
});
