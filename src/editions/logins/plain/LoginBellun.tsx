import { online } from '@/core/checks/checks';
import { mayReset } from '@/core/screens/login/mayReset';
import type { SignInWay } from '@/core/screens/login/signInWay';
import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { APPNAME } from '@/editions/config';
import { Forgotten } from '../parts/Forgotten';
import { PlainLogin } from './PlainLogin';
import { fieldChecks, toastWay, tokenOfIPhone, withBuildId } from './plainWay';

const way: SignInWay = {
  ...toastWay,
  checks: [online('toast'), tokenOfIPhone('toast', 'Thông báo'), ...fieldChecks('toast', 'Thông báo')],
  resetChecks: [mayReset('info', 'Email không được nhập khoảng trắng!'), online('info')],
  request: withBuildId,
};

export function LoginBellun({ onLoginCallBack }: LoginProps) {
  const login = useLogin(way, onLoginCallBack);
  return (
    <PlainLogin
      login={login}
      title={`Welcome to ${APPNAME}!`}
      line="Đăng nhập để tiếp tục"
      below={<Forgotten onPress={login.onForgotten} align="center" />}
    />
  );
}
