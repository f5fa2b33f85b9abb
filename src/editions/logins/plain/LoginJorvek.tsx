import { online } from '@/core/checks/checks';
import type { SignInWay } from '@/core/screens/login/signInWay';
import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { PlainLogin } from './PlainLogin';
import { fieldChecks, toastWay, tokenOfIPhone } from './plainWay';

const way: SignInWay = {
  ...toastWay,
  checks: [online('toast', undefined, 'Mạng'), tokenOfIPhone('toast'), ...fieldChecks('toast', 'Thông báo')],
};

export const LoginJorvek = ({ onLoginCallBack }: LoginProps) => <PlainLogin login={useLogin(way, onLoginCallBack)} />;
