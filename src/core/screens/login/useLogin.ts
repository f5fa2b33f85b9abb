import { useState } from 'react';
import type { SignInWay } from './signInWay';
import { usePasswordReset } from './usePasswordReset';
import { useSignIn } from './useSignIn';
import { useStoredTheme } from './useStoredTheme';

export interface LoginProps {
  /** After a sign-in with a password has been stored. */
  onLoginCallBack?: () => unknown;
}

/** A sign-in screen: its form, and in the place of that, while `reset` is there, the form for a forgotten password. */
export function useLogin(way: SignInWay, onLoginCallBack: LoginProps['onLoginCallBack']) {
  const [isForgotten, setForgotten] = useState(false);
  const signIn = useSignIn(way, onLoginCallBack);
  const reset = usePasswordReset({ ...signIn, way, onClose: () => setForgotten(false) });
  useStoredTheme();
  return { ...signIn, reset: isForgotten ? reset : undefined, onForgotten: () => setForgotten(true) };
}

export type LoginState = ReturnType<typeof useLogin>;
