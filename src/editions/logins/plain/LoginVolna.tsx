import { Button } from '@/components/view/Button';
import { LoginFields } from '@/core/screens/login/LoginFields';
import type { SignInWay } from '@/core/screens/login/signInWay';
import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { Forgotten } from '../parts/Forgotten';
import { Progress } from '../parts/Progress';
import { Logo } from '../parts/pictures';
import { PlainLogin } from './PlainLogin';
import { toastWay, withBuildId } from './plainWay';

const way: SignInWay = { ...toastWay, trims: [], request: withBuildId };

export function LoginVolna({ onLoginCallBack }: LoginProps) {
  const login = useLogin(way, onLoginCallBack);
  return (
    <PlainLogin
      login={login}
      picture={<Logo />}
      title="Welcome back,"
      fields={<LoginFields login={login} name={{ placeholder: 'Username' }} secret={{ placeholder: 'Password' }} />}
      button={<Button title="Sign In" onPress={() => void login.onLoginPress()} />}
      below={
        <>
          <Progress login={login} size="small" />
          <Forgotten onPress={login.onForgotten} title="Bạn quên mật khẩu?" align="center" />
        </>
      }
    />
  );
}
