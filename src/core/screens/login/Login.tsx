import { useState } from 'react';
import { ForgotPassword } from './ForgotPassword';
import { LoginForm } from './LoginForm';
import { LoginGround } from './LoginGround';
import { commonWay } from './signInWay';
import { usePasswordReset } from './usePasswordReset';
import { useSignIn } from './useSignIn';
import { useStoredTheme } from './useStoredTheme';

interface Props {
  /** After a sign-in with a password has been stored. */
  onLoginCallBack?: () => unknown;
}

/** The sign-in screen of the editions that have none of their own. */
export function Login({ onLoginCallBack }: Props) {
  const [requestPass, setRequestPass] = useState(false);
  const signIn = useSignIn(commonWay, onLoginCallBack);
  const reset = usePasswordReset({ ...signIn, onClose: () => setRequestPass(false) });
  useStoredTheme();
  return (
    <LoginGround>
      {requestPass ? <ForgotPassword {...reset} /> : <LoginForm {...signIn} onForgotten={() => setRequestPass(true)} />}
    </LoginGround>
  );
}
