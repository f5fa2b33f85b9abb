import { useState } from 'react';
import { saveTokenUserToGapp } from '@/core/session/signIn';
import { commonChecks } from './checks';
import { ForgotPassword } from './ForgotPassword';
import { LoginForm } from './LoginForm';
import { LoginGround } from './LoginGround';
import { usePasswordReset } from './usePasswordReset';
import { type SignInWay, useSignIn } from './useSignIn';
import { useStoredTheme } from './useStoredTheme';

interface Props {
  /** After a sign-in with a password has been stored. */
  onLoginCallBack?: () => unknown;
}

const way: SignInWay = {
  checks: commonChecks,
  save: (reply, controller) => saveTokenUserToGapp(reply, controller),
};

/** The sign-in screen of the editions that have none of their own. */
export function Login({ onLoginCallBack }: Props) {
  const [requestPass, setRequestPass] = useState(false);
  const signIn = useSignIn(way, onLoginCallBack);
  const reset = usePasswordReset({ ...signIn, onClose: () => setRequestPass(false) });
  useStoredTheme();
  return (
    <LoginGround>
      {requestPass ? <ForgotPassword {...reset} /> : <LoginForm {...signIn} onForgotten={() => setRequestPass(true)} />}
    </LoginGround>
  );
}
