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
  /** The profile signed by the provider, so that a server can check it. */
  identityToken: string;
}

/** The error message of a sign-in that the user has cancelled. */
export const cancelled = 'User cancelled the login process';

export const unavailable = (provider: SocialProvider) =>
  new Error(`Đăng nhập bằng ${provider} chưa dùng được trên thiết bị này`);
