import { fakeBiometrics } from '@/platform/biometrics/index.fake';
import { LocalSignIn } from './biometrics';

test.each([
  ['FaceID', 1],
  ['Fingerprint', 2],
  [null, 0],
] as const)('a phone with %s is of kind %s', async (kind, expected) => {
  fakeBiometrics.kind = kind;
  expect(await new Promise((done) => LocalSignIn.isSupportID(done))).toBe(expected);
});

test('a prompt that the user cancels returns the error, never 1 or 0', async () => {
  const ask = () => new Promise((done) => LocalSignIn.onAuthenticateID(done));
  expect(await ask()).toBe(1);
  fakeBiometrics.refusal = 'user_cancel';
  expect(await ask()).toEqual(new Error('user_cancel'));
});
