import { plainAlert } from '@/core/overlay/dialogs';
import { keyValue } from '@/platform/keyValue';
import { fakeSocial } from '@/platform/socialSignIn/index.fake';
import { connectSocial, disconnectSocial } from './earlier';
import { signWithOut } from './social';

jest.mock('@/core/overlay/dialogs');

const phone = { deviceId: 'phone', deviceToken: 'push', deviceType: 1 } as const;
const sent = jest.fn();
const requests = () => sent.mock.calls.map(([, { headers, body }]) => [headers.Authorization, JSON.parse(body)]);

beforeEach(() => {
  jest.clearAllMocks();
  fakeSocial.refusal = '';
  sent.mockImplementation(async () => new Response('{"statusId":200}'));
  globalThis.fetch = sent;
});

const record = {
  provider: 'Google',
  status: 1,
  socialId: 'ha@mail.example',
  profile: '{"email":"ha@mail.example","name":"Thu Hà"}',
};

test('an account is linked with its proof, which the phone does not keep, and unlinked', async () => {
  expect(await connectSocial('Google')).toBe(true);
  expect(JSON.parse((await keyValue.get('Google')) ?? '')).toEqual(record);
  expect(await disconnectSocial('Google')).toBe(true);
  expect(await keyValue.get('Google')).toBeNull();
  expect(requests()).toEqual([
    ['Bearer ', { ...record, identityToken: 'signed' }],
    ['Bearer ', { ...record, status: 0 }],
  ]);
});

test('a sign-in sends the proof and the phone, without a session', async () => {
  await signWithOut('Google', phone);
  expect(requests()).toEqual([[undefined, { ...record, identityToken: 'signed', ...phone }]]);
});

test('a provider without a sign-in sends nothing, and a user who cancels links nothing', async () => {
  expect(await connectSocial('Zalo')).toBe(false);
  expect(await signWithOut('Apple', phone)).toBeUndefined();
  expect(plainAlert).toHaveBeenCalledWith('unsucces');
  fakeSocial.refusal = 'User cancelled the login process';
  await expect(connectSocial('Facebook')).rejects.toThrow(fakeSocial.refusal);
  expect(sent).not.toHaveBeenCalled();
});
