import * as Application from 'expo-application';
import { AuthRequest, exchangeCodeAsync } from 'expo-auth-session';
import { randomUUID } from 'expo-crypto';
import { Platform } from 'react-native';
import { recordIn } from '@/core/format/read';
import { decodeBase64 } from '../base64';
import { cancelled, type SocialAccount, type SocialProfile, type SocialProvider, unavailable } from './types';

interface Provider {
  /** The application's id at the provider, from the build's settings. */
  clientId?: string;
  /** Brings the user back to the application. */
  redirectUri: string;
  scopes: string[];
  authorizationEndpoint: string;
  tokenEndpoint: string;
}

const facebookId = process.env.EXPO_PUBLIC_FACEBOOK_ID;

const providers: Record<SocialProvider, Provider> = {
  Facebook: {
    clientId: facebookId,
    redirectUri: `fb${facebookId}://authorize`,
    scopes: ['openid', 'public_profile', 'email'],
    authorizationEndpoint: 'https://www.facebook.com/dialog/oauth',
    tokenEndpoint: 'https://graph.facebook.com/oauth/access_token',
  },
  Google: {
    clientId: Platform.select({
      android: process.env.EXPO_PUBLIC_GOOGLE_ANDROID_ID,
      ios: process.env.EXPO_PUBLIC_GOOGLE_IOS_ID,
    }),
    redirectUri: `${Application.applicationId}:/oauthredirect`,
    scopes: ['openid', 'profile', 'email'],
    authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth',
    tokenEndpoint: 'https://oauth2.googleapis.com/token',
  },
};

const noToken = 'Something went wrong obtaining access token';

/** Opens the provider's own sign-in page; fails when the user leaves it. */
export async function signInAt(name: SocialProvider): Promise<SocialAccount> {
  const { clientId, redirectUri, scopes, ...provider } = providers[name];
  if (!clientId) throw unavailable(name);
  const page = new AuthRequest({ clientId, redirectUri, scopes, extraParams: { nonce: randomUUID() } });
  const answer = await page.promptAsync(provider);
  if (answer.type !== 'success' && answer.type !== 'error') throw new Error(cancelled);
  if (answer.params.error === 'access_denied') throw new Error(cancelled);
  if (answer.type === 'error') throw answer.error ?? new Error(noToken);
  const { idToken } = await exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: answer.params.code ?? '',
      extraParams: { code_verifier: page.codeVerifier ?? '' },
    },
    provider,
  );
  if (!idToken) throw new Error(noToken);
  return { profile: profileIn(idToken), identityToken: idToken };
}

/** The middle part of a signed token is the profile. */
function profileIn(token: string): SocialProfile {
  const [, claims = ''] = token.split('.');
  return recordIn(decodeBase64(claims.replaceAll('-', '+').replaceAll('_', '/'))) ?? {};
}
