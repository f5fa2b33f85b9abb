export type BiometryKind = 'FaceID' | 'Fingerprint';

export interface BiometricPrompt {
  reason: string;
  title: string;
  cancel: string;
  /** An iPhone offers it after a failed attempt; to choose it ends the prompt as failed. */
  fallback: string;
}
