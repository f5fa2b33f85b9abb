import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ForgotPassword } from '@/core/screens/login/ForgotPassword';
import type { LoginState } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';
import { radius, space } from '@/Themes/tokens';
import { Ground } from './Ground';

interface Props {
  login: LoginState;
  /** The colour behind everything. Default: `light`. */
  ground?: string;
  /** Puts everything on a rounded card. */
  isCard?: boolean;
  /** At the bottom, however high the screen. */
  foot?: ReactNode;
  children: ReactNode;
}

/** A sign-in screen. While `login.reset` is set, it shows the form for a forgotten password instead. */
export function LoginPage({ login, ground, isCard, foot, children }: Props) {
  const { light } = useColors();
  return (
    <Ground color={ground ?? light}>
      <View style={[styles.body, isCard && [styles.card, { backgroundColor: light }]]}>
        {login.reset ? (
          <View style={[styles.reset, { backgroundColor: light }]}>
            <ForgotPassword {...login.reset} />
          </View>
        ) : (
          <View style={styles.form}>{children}</View>
        )}
        <View style={styles.foot}>{foot}</View>
      </View>
    </Ground>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: space.m },
  card: { padding: space.l, borderRadius: radius.l * 2 },
  form: { marginVertical: 'auto', gap: space.m },
  reset: { marginVertical: 'auto', padding: space.l, borderRadius: radius.l },
  foot: { gap: space.m },
});
