import { ToastError } from '@/core/overlay/toasts';
import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { FingerLogin } from './FingerLogin';
import { fingerWay } from './fingerWay';
import { Finger, Providers } from './OtherWays';

const way = fingerWay('toast', 'Lỗi');

export function LoginTovrin({ onLoginCallBack }: LoginProps) {
  const login = useLogin(way, onLoginCallBack);
  return (
    <FingerLogin login={login}>
      <Finger login={login} />
      <Providers login={login} refuse={ToastError} />
    </FingerLogin>
  );
}
