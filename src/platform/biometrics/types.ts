export type BiometryKind = 'FaceID' | 'Fingerprint';

export interface BiometricPrompt {
  reason: string;
  title: string;
  cancel: string;
}
