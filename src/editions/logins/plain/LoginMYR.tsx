import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { PlainLogin } from './PlainLogin';
import { toastWay } from './plainWay';

export const LoginMYR = ({ onLoginCallBack }: LoginProps) => <PlainLogin login={useLogin(toastWay, onLoginCallBack)} />;
