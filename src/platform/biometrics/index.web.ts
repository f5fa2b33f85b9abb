import type { BiometricPrompt, BiometryKind } from './types';

/** The browser stands in for a phone with a sensor, and its question for the finger. */
export const biometryKind = async (): Promise<BiometryKind> => 'Fingerprint';

export async function authenticate({ title, reason }: BiometricPrompt): Promise<void> {
  if (!window.confirm(`${title}\n${reason}`)) throw new Error('user_cancel');
}
