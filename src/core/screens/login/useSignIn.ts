import { useState } from 'react';
import { runChecks } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { type LoginReply, type LoginRequest, onLogin } from '@/core/session/signIn';
import { bindController } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { device } from '@/platform/device';
import type { SocialProvider } from '@/platform/socialSignIn/types';
import type { SignInWay } from './signInWay';
import { signInWithProvider } from './social/signInWithProvider';
import { usePushToken } from './usePushToken';

/** The sign-in behind every edition's form. */
export function useSignIn({ checks, save }: SignInWay, onLoginCallBack?: () => unknown) {
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [busy, run] = useBusy();
  const controller = bindController(useAppDispatch());
  const push = usePushToken();

  const signIn = async () => {
    if (!(await runChecks(checks, { username, password, ...push }))) return;
    const sent = await loginRequest(username, password, push.heldToken());
    const reply = await new Promise<LoginReply | undefined>((done) => onLogin(sent, done, () => done(undefined)));
    if (!reply) return;
    await push.keepToken(sent.DeviceToken);
    await save(reply, controller, sent);
    onLoginCallBack?.();
  };

  return {
    username,
    setUsername,
    password,
    setPassword,
    busy,
    onLoginPress: () => run(signIn),
    SignInWithOut: (provider: SocialProvider) => run(() => signInWithProvider(provider, push, controller)),
  };
}

const loginRequest = async (username: string, password: string, DeviceToken: string): Promise<LoginRequest> => ({
  username,
  client_time: dayjs().format('YYYY-MM-DD HH:mm:ss'),
  password,
  DeviceToken,
  Platform: device.os,
  IMEI: await device.uniqueId(),
  AppId: device.systemBuildId,
  versionid: device.buildNumber,
});
