import type { BiometricPrompt, BiometryKind } from './types';

/**
 * The browser is a stand-in for a phone with a fingerprint sensor, and a question replaces the touch. In the browser's
 * console, `localStorage.biometry = 'FaceID'` makes it a phone with face recognition, 'none' one without a sensor.
 */
export async function biometryKind(): Promise<BiometryKind> {
  const { biometry = 'Fingerprint' } = localStorage;
  if (biometry === 'none') throw new Error('no biometry');
  return biometry;
}

export async function authenticate({ title, reason }: BiometricPrompt): Promise<void> {
  if (!window.confirm(`${title}\n${reason}`)) throw new Error('user_cancel');
}
