import { type SocialAccount, type SocialProvider, unavailable } from './types';

/** Always fails, because the providers send their answer only to the application on a phone. */
export async function signInAt(provider: SocialProvider): Promise<SocialAccount> {
  throw unavailable(provider);
}
