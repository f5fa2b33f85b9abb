import type { BiometricPrompt, BiometryKind } from './types';

const none = () => Promise.reject(new Error('no biometry'));

export const biometryKind: () => Promise<BiometryKind> = none;
export const authenticate: (prompt: BiometricPrompt) => Promise<void> = none;
