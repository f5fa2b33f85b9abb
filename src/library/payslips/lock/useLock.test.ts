import { act, renderHook } from '@testing-library/react-native';
import { ToastError } from '@/core/overlay/toasts';
import { fakeBiometrics } from '@/platform/biometrics/index.fake';
import { useLock } from './useLock';

jest.mock('@/core/overlay/toasts');

beforeEach(() => Object.assign(fakeBiometrics, { kind: 'Fingerprint', refusal: '' }));

async function open() {
  const { result } = await renderHook(useLock);
  const does = (what: 'unlock' | 'close') => act(async () => void result.current[what]());
  return { does, isOpen: () => result.current.isOpen };
}

test('a phone without a sensor hides nothing, also after a refresh', async () => {
  fakeBiometrics.kind = null;
  const { does, isOpen } = await open();
  expect(isOpen()).toBe(true);
  await does('close');
  expect(isOpen()).toBe(true);
});

test('salaries are hidden until the user is recognised, and again after each refresh', async () => {
  fakeBiometrics.refusal = 'user_cancel';
  const { does, isOpen } = await open();
  expect(isOpen()).toBe(false);
  await does('unlock');
  expect(isOpen()).toBe(false);
  fakeBiometrics.refusal = '';
  await does('unlock');
  expect(isOpen()).toBe(true);
  await does('close');
  expect(isOpen()).toBe(false);
});

test('a phone that no longer recognises anybody hides nothing, but one that has seen too many wrong fingers does', async () => {
  fakeBiometrics.refusal = 'lockout';
  const { does, isOpen } = await open();
  fakeBiometrics.kind = null;
  await does('unlock');
  expect(isOpen()).toBe(false);
  expect(ToastError).toHaveBeenCalled();
  fakeBiometrics.refusal = 'not_available';
  await does('unlock');
  expect(isOpen()).toBe(true);
});
