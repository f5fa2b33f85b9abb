import { files } from '@/platform/files';
import { keyValue } from '@/platform/keyValue';
import { fakeNetwork } from '@/platform/network/index.fake';
import { secrets } from '@/platform/secrets';
import { alertError, plainAlert } from '../overlay/dialogs';
import { ToastError } from '../overlay/toasts';
import { bindController } from '../state/actions';
import { configureStore } from '../state/store';
import { GetEmployeeInfo, Token } from './record';
import { readSettings, saveSettings } from './settings';
import { type LoginReply, type LoginRequest, onLogin, saveTokenUserToGapp } from './signIn';
import { onSignOut } from './signOut';

jest.mock('../overlay/dialogs');
jest.mock('../overlay/toasts');
jest.spyOn(console, 'log').mockReturnValue();

const employee = { employeeId: 7, employeeName: 'Thu Hà', accountId: 3, token: 'the-token' } as LoginReply;
const sent = jest.fn();
const answer = (body: string) => sent.mockImplementation(async () => new Response(body));

beforeEach(async () => {
  jest.clearAllMocks();
  globalThis.fetch = sent;
  fakeNetwork.set({ connected: true });
  await keyValue.clear();
});

test.each([
  ['a session', JSON.stringify(employee), 'ok'],
  ['a refusal', '{"statusId":401,"messeger":"Sai mật khẩu"}', 'fail, toast Sai mật khẩu'],
  ['no JSON', '<html>', 'fail, alert'],
])('the server answers a sign-in with %s', async (_, body, outcome) => {
  answer(body);
  const heard: string[] = [];
  await onLogin(
    { username: 'ha' } as LoginRequest,
    (reply) => heard.push(reply === null ? '' : 'ok'),
    () => heard.push('fail'),
  );
  const [toast] = jest.mocked(ToastError).mock.calls;
  if (toast) heard.push(`toast ${toast[0]}`);
  if (jest.mocked(alertError).mock.calls.length) heard.push('alert');
  expect(heard.join(', ')).toBe(outcome);
});

test('offline nothing is sent', async () => {
  fakeNetwork.set({ connected: false });
  const fail = jest.fn();
  await onLogin({} as LoginRequest, jest.fn(), fail);
  expect([sent, fail, plainAlert].map((call) => jest.mocked(call).mock.calls.length)).toEqual([0, 1, 1]);
});

test('the session is saved before the employee is shared, and the token in the protected storage only', async () => {
  const store = configureStore();
  let found: unknown[] = [];
  await saveTokenUserToGapp(employee, {
    SetUserInfo: async (user) => {
      found = [await GetEmployeeInfo(), await Token(), await keyValue.get('EmployeeId')];
      await bindController(store.dispatch).SetUserInfo(user);
    },
  });
  expect(found).toEqual([{ ...employee, token: null }, 'the-token', '7']);
  expect(store.getState().GAppState.userinfo.employeeId).toBe(7);
});

test.each([
  ['accepted', () => new Response('{"statusId":200}')],
  ['of a session that the server has forgotten', () => new Response(null, { status: 401 })],
])('a refused sign-out keeps the session, one that is %s deletes all of it', async (_, accept) => {
  const store = configureStore();
  const user = () => store.getState().GAppState.userinfo;
  await saveTokenUserToGapp(employee, bindController(store.dispatch), '{"password":"x"}');
  await keyValue.set('LastSyncData', '20270101');
  await files.write('cache:Invoice/a.pdf', '');

  answer('{"statusId":500}');
  expect(await onSignOut(store.dispatch)).toBe(false);
  expect([user(), await Token()]).toEqual([employee, 'the-token']);

  sent.mockImplementation(async () => accept());
  expect(await onSignOut(store.dispatch)).toBe(true);
  expect(sent.mock.calls.at(-1)[1].headers).toMatchObject({ DeviceId: 'test-phone', userId: '7', accountId: '3' });
  const left = [await Token(), await secrets.get('LOCAL-SEC'), await keyValue.get('LastSyncData')];
  expect([user(), await GetEmployeeInfo(), ...left]).toEqual([{}, {}, '', null, null]);
  expect(await files.list('cache:Invoice')).toEqual([]);
});

test('the sign-in screen finds no settings of the previous user, such as dark colours', async () => {
  const store = configureStore();
  await saveTokenUserToGapp(employee, bindController(store.dispatch));
  await saveSettings({ mode: true });
  answer('{"statusId":200}');
  const found: ReturnType<typeof readSettings>[] = [];
  store.subscribe(() => found.push(readSettings()));
  await onSignOut(store.dispatch);
  expect(await Promise.all(found)).toEqual([expect.objectContaining({ mode: false })]);
});

test('settings that change at the same time are all saved, and a sign-in keeps them', async () => {
  await Promise.all([saveSettings({ mode: true }), saveSettings({ faceId: true })]);
  await saveTokenUserToGapp(employee, bindController(configureStore().dispatch));
  expect(await readSettings()).toMatchObject({ mode: true, faceId: true, google: false });
});
