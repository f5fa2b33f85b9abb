export type SocialProvider = 'Facebook' | 'Google';

/** What the provider tells of the user. */
export interface SocialProfile {
  email?: string;
  name?: string;
  picture?: string;
  [claim: string]: unknown;
}

export interface SocialAccount {
  profile: SocialProfile;
  /** The same, signed by the provider: a server that checks the signature knows that it is true. */
  identityToken: string;
}

/** The message of the error with which a sign-in fails that the user has left. */
export const cancelled = 'User cancelled the login process';

export const unavailable = (provider: SocialProvider) =>
  new Error(`Đăng nhập bằng ${provider} chưa dùng được trên thiết bị này`);
