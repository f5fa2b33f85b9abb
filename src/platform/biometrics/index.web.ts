import type { BiometricPrompt, BiometryKind } from './types';

/**
 * The browser stands in for a phone with a sensor, and its question for the finger. In the browser's console
 * `localStorage.biometry = 'FaceID'` makes it one that knows faces, 'none' one without a sensor.
 */
export async function biometryKind(): Promise<BiometryKind> {
  const { biometry = 'Fingerprint' } = localStorage;
  if (biometry === 'none') throw new Error('no biometry');
  return biometry;
}

export async function authenticate({ title, reason }: BiometricPrompt): Promise<void> {
  if (!window.confirm(`${title}\n${reason}`)) throw new Error('user_cancel');
}
