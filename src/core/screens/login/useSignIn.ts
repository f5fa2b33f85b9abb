import { useState } from 'react';
import { runChecks } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { type LoginReply, type LoginRequest, onLogin } from '@/core/session/signIn';
import { bindController } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { device } from '@/platform/device';
import type { SocialProvider } from '@/platform/socialSignIn/types';
import type { Credentials, SignInWay } from './signInWay';
import { type Refuse, signInWithProvider } from './social/signInWithProvider';
import { usePushToken } from './usePushToken';

/** The sign-in behind every edition's form. */
export function useSignIn({ trims = [], checks, request, save }: SignInWay, onLoginCallBack?: () => unknown) {
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [busy, run] = useBusy();
  const controller = bindController(useAppDispatch());
  const push = usePushToken();

  const entered = async (): Promise<Credentials | undefined> => {
    const credentials = {
      username: trims.includes('username') ? username.trim() : username,
      password: trims.includes('password') ? password.trim() : password,
    };
    if (await runChecks(checks, { ...credentials, ...push })) return credentials;
  };

  const signIn = async (credentials: Credentials) => {
    const sent = request(await loginRequest(credentials, push.heldToken()));
    const reply = await new Promise<LoginReply | undefined>((done) => onLogin(sent, done, () => done(undefined)));
    if (!reply) return;
    await push.keepToken(sent.DeviceToken);
    await save(reply, controller, sent);
    await onLoginCallBack?.();
  };

  /** Signs in with the credentials that `find` returns, if any. */
  const signInAs = (find: () => Promise<Credentials | undefined>) =>
    run(async () => {
      const credentials = await find();
      if (credentials) await signIn(credentials);
    });

  return {
    username,
    setUsername,
    password,
    setPassword,
    busy,
    signInAs,
    onLoginPress: () => signInAs(entered),
    SignInWithOut: (provider: SocialProvider, refuse?: Refuse) =>
      run(() => signInWithProvider(provider, push, controller, refuse)),
  };
}

const loginRequest = async (credentials: Credentials, DeviceToken: string): Promise<Required<LoginRequest>> => ({
  username: credentials.username,
  client_time: dayjs().format('YYYY-MM-DD HH:mm:ss'),
  password: credentials.password,
  DeviceToken,
  Platform: device.os,
  IMEI: await device.uniqueId(),
  AppId: device.systemBuildId,
  versionid: device.buildNumber,
});
