import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { LoginState } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';
import { radius, shadow, space } from '@/Themes/tokens';

interface Props {
  login: LoginState;
  size?: 'small' | 'large';
}

/** Turns during a sign-in. At other times its place stays free, so that nothing moves under the user's finger. */
export function Progress({ login, size = 'large' }: Props) {
  const { accent } = useColors();
  return <ActivityIndicator aria-label="Đang đăng nhập" animating={login.busy} size={size} color={accent} />;
}

/** Like `Progress`, but above the middle of a form, which can still be used. */
export function FloatingProgress({ login }: Pick<Props, 'login'>) {
  const { light } = useColors();
  if (!login.busy) return null;
  return (
    <View style={styles.middle}>
      <View style={[styles.disc, { backgroundColor: light }]}>
        <Progress login={login} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  disc: { padding: space.m, borderRadius: radius.round, boxShadow: shadow.raised },
});
