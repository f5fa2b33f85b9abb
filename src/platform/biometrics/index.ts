import {
  AuthenticationType,
  authenticateAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import type { BiometricPrompt, BiometryKind } from './types';

/** Fails when the phone has no biometry or the user has not set it up. */
export async function biometryKind(): Promise<BiometryKind> {
  if (!(await isEnrolledAsync())) throw new Error('no biometry');
  const types = await supportedAuthenticationTypesAsync();
  const onlyFace = types.length === 1 && types[0] === AuthenticationType.FACIAL_RECOGNITION;
  return onlyFace ? 'FaceID' : 'Fingerprint';
}

/** Fails with the phone's reason, also when the user cancels. */
export async function authenticate({ title, reason, cancel, fallback }: BiometricPrompt): Promise<void> {
  const answer = await authenticateAsync({
    promptMessage: title,
    promptSubtitle: reason,
    cancelLabel: cancel,
    fallbackLabel: fallback,
    disableDeviceFallback: true,
  });
  if (!answer.success) throw new Error(answer.error);
}
