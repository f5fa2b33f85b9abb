export type BiometryKind = 'FaceID' | 'Fingerprint';

export interface BiometricPrompt {
  reason: string;
  title: string;
  cancel: string;
  /** Label of a button that an iPhone shows after a failed attempt. The prompt fails when the user presses it. */
  fallback: string;
}
