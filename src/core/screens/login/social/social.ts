import { plainAlert } from '@/core/overlay/dialogs';
import type { ApiReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { holding } from '@/core/view/unsaved';
import { signInAt } from '@/platform/socialSignIn';
import type { SocialProvider } from '@/platform/socialSignIn/types';

/** The names of the providers; a linked account is stored under its provider's. */
export const PR0VIDER = { F: 'Facebook', G: 'Google', A: 'Apple', Z: 'Zalo' } as const;

type ProviderName = (typeof PR0VIDER)[keyof typeof PR0VIDER];

/** An account that the employee may sign in with instead of a password. */
interface LinkRecord {
  provider: ProviderName;
  /** 1 links the account, 0 unlinks it. */
  status: 0 | 1;
  /** The account's mail address. */
  socialId: string;
  /** The provider's profile of the user, as JSON. */
  profile: string;
}

export interface SocialSignInRequest {
  deviceId: string;
  deviceToken: string;
  /** 1 on Android, 2 on iOS. */
  deviceType: 1 | 2;
}

const signIn: Endpoint<ApiReply | null> = {
  method: 'POST',
  address: 'users/signwithout',
  authorised: false,
  patience: 30_000,
  failure: (error) => {
    plainAlert(JSON.stringify({ message: error.message }));
    return null;
  },
};

const hasSignIn = (provider: ProviderName): provider is SocialProvider =>
  provider === PR0VIDER.F || provider === PR0VIDER.G;

/**
 * The user's account at the provider, and the proof of it for the server. Undefined if the provider has no sign-in
 * here, or the account no mail address.
 */
export async function accountAt(provider: ProviderName) {
  if (!hasSignIn(provider)) return;
  // The return from the provider's page must not restart the application.
  const { profile, identityToken } = await holding(signInAt(provider));
  if (!profile.email) return;
  const record: LinkRecord = { provider, status: 1, socialId: profile.email, profile: JSON.stringify(profile) };
  return { record, identityToken };
}

/** Signs in with a linked account. Returns undefined when the provider gives no account, [] when the request failed. */
export async function signWithOut(provider: ProviderName, phone: SocialSignInRequest) {
  const account = await accountAt(provider);
  if (!account) {
    plainAlert('unsucces');
    return;
  }
  const { record, identityToken } = account;
  return (await request(signIn, { body: { ...record, identityToken, ...phone } })) ?? [];
}
