import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import type { LoginState } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';

interface Props {
  login: LoginState;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
}

/** Turns while a sign-in is on its way. */
export function Progress({ login, size = 'large', style }: Props) {
  const { accent } = useColors();
  return login.busy && <ActivityIndicator aria-label="Đang đăng nhập" size={size} color={accent} style={style} />;
}
