import { useState } from 'react';
import type { SignInWay } from './signInWay';
import { usePasswordReset } from './usePasswordReset';
import { useSignIn } from './useSignIn';
import { useStoredTheme } from './useStoredTheme';

export interface LoginProps {
  /** Called after a sign-in with a password, once the session is saved. */
  onLoginCallBack?: () => unknown;
}

/** The state of a sign-in screen. While `reset` is set, the screen shows the form for a forgotten password instead. */
export function useLogin(way: SignInWay, onLoginCallBack: LoginProps['onLoginCallBack']) {
  const [isForgotten, setForgotten] = useState(false);
  const signIn = useSignIn(way, onLoginCallBack);
  const reset = usePasswordReset({ ...signIn, way, onClose: () => setForgotten(false) });
  useStoredTheme();
  return { ...signIn, reset: isForgotten ? reset : undefined, onForgotten: () => setForgotten(true) };
}

export type LoginState = ReturnType<typeof useLogin>;
