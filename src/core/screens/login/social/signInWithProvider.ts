import { listIn } from '@/core/format/read';
import { reasonOf } from '@/core/format/text';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { plainAlert } from '@/core/overlay/dialogs';
import { statusOf, textOf } from '@/core/request/reply';
import { saveSettings } from '@/core/session/settings';
import { type LoginReply, saveTokenUser } from '@/core/session/signIn';
import type { GAppController } from '@/core/state/actions';
import { device } from '@/platform/device';
import { cancelled, type SocialProvider } from '@/platform/socialSignIn/types';
import type { PushToken } from '../usePushToken';
import { signWithOut } from './social';

const settings = { Google: { google: true }, Facebook: { facebook: true } };

/** Tells the user why the sign-in can't start. */
export type Refuse = (text: string) => void;

/** Signs in with an account at a provider that the employee has linked before. */
export async function signInWithProvider(
  provider: SocialProvider,
  push: PushToken,
  controller: GAppController,
  refuse: Refuse = plainAlert,
) {
  if (!(await checkNetwork())) return refuse(noNetwork);
  const deviceToken = push.heldToken();
  if (!deviceToken) return refuse('Chưa lấy được mã xác thực');

  const phone = { deviceId: await device.uniqueId(), deviceToken, deviceType: device.os === 'ios' ? 2 : 1 } as const;
  const reply = await signWithOut(provider, phone).catch((error: Error) => {
    if (error.message !== cancelled) plainAlert(reasonOf(error));
  });
  // Undefined and a list mean failures that the user has already been told.
  if (!reply || Array.isArray(reply)) return;
  const [employee] = listIn<LoginReply>(reply.data) ?? [];
  if (statusOf(reply) !== 200 || !employee) return plainAlert(textOf(reply));

  await push.keepToken(deviceToken);
  await saveSettings(settings[provider]);
  await saveTokenUser(employee);
  await controller.SetUserInfo(employee);
}
