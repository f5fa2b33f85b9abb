import { type SocialAccount, type SocialProvider, unavailable } from './types';

/** The providers send their answer to the application on a phone only. */
export async function signInAt(provider: SocialProvider): Promise<SocialAccount> {
  throw unavailable(provider);
}
