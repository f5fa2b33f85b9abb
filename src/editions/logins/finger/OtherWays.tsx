import type { Refuse } from '@/core/screens/login/social/signInWithProvider';
import { PR0VIDER } from '@/core/screens/login/social/social';
import type { LoginState } from '@/core/screens/login/useLogin';
import { RoundButton } from './RoundButton';
import { storedSignIn } from './storedSignIn';
import { useHasFinger } from './useHasFinger';

/** Phones that recognise faces get the same icon. */
export const Finger = ({ login }: { login: LoginState }) =>
  useHasFinger() && (
    <RoundButton icon="finger-print" label="Đăng nhập bằng vân tay" onPress={() => login.signInAs(storedSignIn)} />
  );

export const Providers = ({ login, refuse }: { login: LoginState; refuse?: Refuse }) =>
  ([PR0VIDER.F, PR0VIDER.G] as const).map((provider) => (
    <RoundButton
      key={provider}
      icon={`logo-${provider.toLowerCase()}`}
      label={`Đăng nhập bằng ${provider}`}
      onPress={() => login.SignInWithOut(provider, refuse)}
    />
  ));
