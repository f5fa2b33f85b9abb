import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { APPNAME } from '@/editions/config';
import { FingerLogin } from './FingerLogin';
import { fingerWay } from './fingerWay';
import { Finger, Providers } from './OtherWays';

const way = fingerWay('info');

export function LoginDunmaro({ onLoginCallBack }: LoginProps) {
  const login = useLogin(way, onLoginCallBack);
  return (
    <FingerLogin login={login} name={APPNAME}>
      <Finger login={login} />
      <Providers login={login} />
    </FingerLogin>
  );
}
