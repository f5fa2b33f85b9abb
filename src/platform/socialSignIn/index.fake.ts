import type { SocialAccount, SocialProvider } from './types';

export async function signInAt(_provider: SocialProvider): Promise<SocialAccount> {
  if (fakeSocial.refusal) throw new Error(fakeSocial.refusal);
  return fakeSocial.account;
}

/** Set `refusal` for a sign-in that fails at the provider. */
export const fakeSocial = {
  account: { profile: { email: 'ha@mail.example', name: 'Thu Hà' }, identityToken: 'signed' } as SocialAccount,
  refusal: '',
};
