import type { BiometricPrompt, BiometryKind } from './types';

export async function biometryKind(): Promise<BiometryKind> {
  if (!fakeBiometrics.kind) throw new Error('no biometry');
  return fakeBiometrics.kind;
}

export async function authenticate(_prompt: BiometricPrompt) {
  if (fakeBiometrics.refusal) throw new Error(fakeBiometrics.refusal);
}

/** Set `kind` to null for a phone without biometry, `refusal` for a prompt that fails. */
export const fakeBiometrics = { kind: 'Fingerprint' as BiometryKind | null, refusal: '' };
