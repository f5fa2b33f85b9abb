import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ToastError } from '@/core/overlay/toasts';
import { configureStore } from '@/core/state/store';
import { keyValue } from '@/platform/keyValue';
import { fakePermissions } from '@/platform/permissions/index.fake';
import { commonWay } from './signInWay';
import { useSignIn } from './useSignIn';

jest.mock('@/core/overlay/toasts');

const toasts = () => jest.mocked(ToastError).mock.calls.map(([text]) => text);
const sent = jest.fn();
let store: ReturnType<typeof configureStore>;

async function start() {
  store = configureStore();
  const onLoginCallBack = jest.fn();
  const { result } = await renderHook(() => useSignIn(commonWay, onLoginCallBack), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const fill = (username: string, password: string) =>
    act(async () => {
      result.current.setUsername(username);
      result.current.setPassword(password);
    });
  const press = (times = 1) =>
    act(async () => {
      await Promise.all(Array.from({ length: times }, () => result.current.onLoginPress()));
    });
  return { onLoginCallBack, fill, press };
}

beforeEach(async () => {
  jest.clearAllMocks();
  fakePermissions.set('notifications', 'granted');
  await keyValue.clear();
  sent.mockImplementation(async () => new Response('{"employeeId":7,"token":"the-token"}'));
  globalThis.fetch = sent;
});

test.each([
  ['', 'x', 'Bạn chưa nhập tên đăng nhập!'],
  ['  ', 'x', 'Bạn chưa nhập tên đăng nhập!'],
  ['0', 'x', 'Bạn chưa nhập tên đăng nhập!'],
  ['ha', '', 'Mật khẩu không được để trống!'],
])('with "%s" and "%s" nothing is sent', async (username, password, text) => {
  const { fill, press } = await start();
  await fill(username, password);
  await press();
  expect([toasts(), sent.mock.calls.length]).toEqual([[text], 0]);
});

test('two presses sign in once, and the callback runs when everything is saved', async () => {
  const { onLoginCallBack, fill, press } = await start();
  onLoginCallBack.mockImplementation(() => expect(store.getState().GAppState.userinfo.employeeId).toBe(7));
  await fill('ha', ' ');
  await press(2);
  expect([sent, onLoginCallBack].map((call) => call.mock.calls.length)).toEqual([1, 1]);
  expect(JSON.parse(sent.mock.calls[0][1].body)).toEqual({
    username: 'ha',
    password: ' ',
    client_time: expect.stringMatching(/^\d{4}(-\d\d){2} \d\d(:\d\d){2}$/),
    DeviceToken: 'test-push-token',
    Platform: 'android',
    IMEI: 'test-phone',
    AppId: 'TEST.1',
    versionid: '1',
  });
  expect(await keyValue.get('fcmToken')).toBe('test-push-token');
});

test('a phone without notifications has a token, too, and after a refusal the next sign-in may start', async () => {
  fakePermissions.set('notifications', 'blocked');
  sent.mockImplementation(async () => new Response('{"messeger":"Sai mật khẩu"}'));
  const { fill, press } = await start();
  await fill('ha', 'x');
  for (let attempt = 1; attempt <= 2; attempt++) {
    await press();
    expect(JSON.parse(sent.mock.calls.at(-1)?.[1].body).DeviceToken).toBe('test-push-token');
    expect([sent.mock.calls.length, toasts().at(-1)]).toEqual([attempt, 'Sai mật khẩu']);
  }
});
