import { ForgotPassword } from './ForgotPassword';
import { LoginForm } from './LoginForm';
import { LoginGround } from './LoginGround';
import { commonWay } from './signInWay';
import { type LoginProps, useLogin } from './useLogin';

/** The sign-in screen of the editions that have none of their own. */
export function Login({ onLoginCallBack }: LoginProps) {
  const login = useLogin(commonWay, onLoginCallBack);
  return <LoginGround>{login.reset ? <ForgotPassword {...login.reset} /> : <LoginForm login={login} />}</LoginGround>;
}
