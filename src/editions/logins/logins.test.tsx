import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { onEvent } from '@/core/events/events';
import { MessageInfo } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { configureStore } from '@/core/state/store';
import { type EditionFlag, editions } from '@/editions/config/editions';
import { fakeBiometrics } from '@/platform/biometrics/index.fake';
import { device } from '@/platform/device';
import { keyValue } from '@/platform/keyValue';
import { fakePermissions } from '@/platform/permissions/index.fake';
import { fakePush } from '@/platform/push/index.fake';
import { secrets } from '@/platform/secrets';
import { loginOf } from './logins';

jest.mock('@/core/overlay/toasts');
jest.mock('@/core/overlay/dialogs');
jest.mock('react-native-webview', () => ({}));

const sent = jest.fn();
const bodies = () => sent.mock.calls.map(([, { body }]) => JSON.parse(body));
/** What the user was told, each with its title. */
const told = () => [ToastError, MessageInfo].flatMap((tell) => jest.mocked(tell).mock.calls.map(([...words]) => words));

async function open(flag: EditionFlag) {
  const store = configureStore();
  const Login = loginOf(editions[flag].code);
  const callBack = jest.fn();
  await render(
    <Provider store={store}>
      <Login onLoginCallBack={callBack} />
    </Provider>,
  );
  const signedIn = () => store.getState().GAppState.userinfo.employeeId;
  return { callBack, signedIn };
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

async function signIn(username: string, password: string) {
  await fireEvent.changeText(screen.getByLabelText(/^(Tên đăng nhập|User ?name|Tài khoản)$/), username);
  await fireEvent.changeText(screen.getByLabelText(/^(Mật khẩu|Password)$/), password);
  const terms = screen.queryByRole('checkbox', { checked: false });
  if (terms) await fireEvent.press(terms);
  await press(/^(Đăng nhập|Sign In)$/);
  await act(() => jest.advanceTimersByTimeAsync(0));
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  Object.assign(device, { os: 'android' });
  fakePush.refresh('test-push-token');
  fakePermissions.set('notifications', 'granted');
  await keyValue.clear();
  await secrets.remove('LOCAL-SEC');
  sent.mockImplementation(async () => new Response('{"employeeId":7,"token":"the-token"}'));
  globalThis.fetch = sent;
});

const early = 'username client_time password DeviceToken Platform IMEI versionid';
const late = 'username password DeviceToken Platform IMEI versionid client_time';
const withBuild = (members: string) => members.replace('IMEI', 'IMEI AppId');

test.each<[EditionFlag, string, string, string, number]>([
  ['tovrinApp', early, ' ha b ', 'x y', 0],
  ['dunmaroApp', early, ' ha b ', 'x y', 0],
  ['ferroxApp', early, ' ha b ', 'x y', 0],
  ['plxApp', early, ' ha b ', 'x y', 0],
  ['ardwenApp', withBuild(early), 'ha b', 'x y', 0],
  ['zephApp', withBuild(early), ' ha b ', ' x y ', 0],
  ['officeApp', late, 'ha b', 'x y', 2000],
])(
  '%s accepts a name with blanks, and sends the members in the order of its server',
  async (flag, members, name, secret, wait) => {
    const { callBack, signedIn } = await open(flag);
    await signIn(' ha b ', ' x y ');
    expect(bodies().map((body) => Object.keys(body).join(' '))).toEqual([members]);
    expect(bodies()[0]).toMatchObject({ username: name, password: secret, DeviceToken: 'test-push-token' });
    await act(() => jest.advanceTimersByTimeAsync(wait));
    expect([signedIn(), callBack.mock.calls.length]).toEqual([7, 1]);
  },
);

test.each<[EditionFlag, string, string]>([
  ['wexlaApp', late, ' x y '],
  ['nolwenApp', late, ' x y '],
  ['kemblyApp', late, ' x y '],
  ['volnaApp', withBuild(late), ' x y '],
  ['velmarApp', late, 'x y'],
  ['myrroApp', late, 'x y'],
  ['halbrinApp', late, 'x y'],
  ['jorvekApp', late, 'x y'],
  ['bellunApp', withBuild(late), 'x y'],
])('%s refuses a name with blanks, and opens its home two seconds after the reply', async (flag, members, secret) => {
  const { callBack, signedIn } = await open(flag);
  await signIn('ha b', 'x');
  expect([told()[0]?.[0], sent.mock.calls.length]).toEqual(['Tên đăng nhập không được nhập khoảng trắng!', 0]);
  await signIn('ha', ' x y ');
  expect(bodies().map((body) => Object.keys(body).join(' '))).toEqual([members]);
  expect(bodies()[0]).toMatchObject({ username: 'ha', password: secret });
  await act(() => jest.advanceTimersByTimeAsync(1900));
  expect(signedIn()).toBeUndefined();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect([signedIn(), callBack.mock.calls.length]).toEqual([7, 1]);
});

test('Wendal always signs in as an Android phone, and tells its home by an event', async () => {
  Object.assign(device, { os: 'ios' });
  const heard = jest.fn();
  const stop = onEvent('updatealldata', heard);
  const { callBack, signedIn } = await open('wendalApp');
  await signIn('ha', 'x');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  stop();
  expect(bodies()[0].Platform).toBe('android');
  expect([signedIn(), heard.mock.calls.length, callBack.mock.calls.length]).toEqual([7, 1, 0]);
});

test.each<[EditionFlag, unknown[][]]>([
  ['tovrinApp', [['Bạn chưa nhập tên đăng nhập!', 'Lỗi', 'top']]],
  ['dunmaroApp', [['Bạn chưa nhập tên đăng nhập!']]],
  ['wexlaApp', [['Vui lòng nhập tên đăng nhập.']]],
  ['myrroApp', [['Vui lòng nhập tên đăng nhập.']]],
  ['jorvekApp', [['Vui lòng nhập tên đăng nhập.', 'Thông báo', 'top']]],
  ['officeApp', [['Vui lòng nhập tên đăng nhập.', 'Tên đăng nhập', 'top']]],
  ['ardwenApp', [['Bạn chưa nhập tên đăng nhập!', 'ten dang nhap', 'top']]],
])('%s has its own message for empty fields', async (flag, words) => {
  await open(flag);
  await signIn('', '');
  expect([told(), sent.mock.calls.length]).toEqual([words, 0]);
});

describe('without a push token', () => {
  beforeEach(() => fakePush.refresh(''));

  test.each<[EditionFlag, 'android' | 'ios', string | undefined]>([
    ['tovrinApp', 'android', 'Không thể lấy được mã thiết bị !'],
    ['myrroApp', 'android', undefined],
    ['myrroApp', 'ios', 'Chưa lấy được token vui lòng bấm thử lại!'],
    ['officeApp', 'ios', 'Chưa lấy được token vui lòng bấm thử lại!'],
    ['wendalApp', 'ios', undefined],
  ])('%s on %s: %s', async (flag, os, refusal) => {
    Object.assign(device, { os });
    await open(flag);
    await signIn('ha', 'x');
    expect([told()[0]?.[0], sent.mock.calls.length]).toEqual([refusal, refusal ? 0 : 1]);
  });

  test('Ardwen only warns, and an iPhone without notifications can still sign in', async () => {
    await open('ardwenApp');
    await signIn('ha', 'x');
    expect([told()[0]?.[0], sent.mock.calls.length]).toEqual(['Chưa lấy được mã xác thực thiết bị', 1]);
    await screen.unmount();
    Object.assign(device, { os: 'ios' });
    fakePermissions.set('notifications', 'blocked');
    await open('myrroApp');
    await signIn('ha', 'x');
    expect(sent).toHaveBeenCalledTimes(2);
  });
});

/** Requests a new password. The name ends with a blank, as a keyboard completes it. */
async function askForPassword() {
  sent.mockImplementation(async () => new Response('{"statusId":200,"messager":"Đã gửi"}'));
  await press(/^(Quên|Lấy lại) mật khẩu ?\?$/);
  await fireEvent.changeText(screen.getByLabelText('Tên đăng nhập'), 'ha ');
  await fireEvent.changeText(screen.getByLabelText(/email$/i), 'ha@mail.example');
  await press('Gửi yêu cầu');
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(sent.mock.calls[0]?.[1].headers).toMatchObject({ username: 'ha' });
}

test.each<EditionFlag>(['myrroApp', 'bellunApp'])('%s trims the name for a new password', async (flag) => {
  await open(flag);
  await askForPassword();
});

test('the office form for a forgotten password keeps the name when it is closed, but not the mail address', async () => {
  await open('officeApp');
  const forgotten = () => press('Quên mật khẩu?');
  const field = (name: string) => screen.getByLabelText(name);
  await forgotten();
  await fireEvent.changeText(field('Tên đăng nhập'), 'ha');
  await fireEvent.changeText(field('Email'), 'ha@mail.example');
  await press('Quay lại');
  await forgotten();
  expect(['Tên đăng nhập', 'Email'].map((name) => field(name).props.defaultValue)).toEqual(['ha', '']);
});

describe('a finger signs in again', () => {
  const finger = async () => {
    await press('Đăng nhập bằng vân tay');
    await act(() => jest.advanceTimersByTimeAsync(0));
  };

  test('with the last request, which is saved only in the protected storage', async () => {
    const log = jest.spyOn(console, 'log');
    await open('tovrinApp');
    await signIn('Ha', 'Geheim-1');
    const records = await Promise.all((await keyValue.keys()).map(keyValue.get));
    expect(JSON.stringify([records, log.mock.calls])).not.toContain('Geheim-1');
    await screen.unmount();

    await open('tovrinApp');
    await finger();
    const [first, again] = bodies();
    expect(again).toEqual({ ...first, client_time: expect.any(String) });
    expect(Object.keys(again)).toEqual(Object.keys(first));
  });

  test('not before a first sign-in, and not when the phone refuses', async () => {
    await open('tovrinApp');
    await finger();
    fakeBiometrics.refusal = 'user_cancel';
    await finger();
    fakeBiometrics.refusal = '';
    expect(told().map(([text]) => text)).toEqual(['Chưa xác thực tài khoản trên thiết bị này', 'Bạn đã hủy xác thực']);
    expect(sent).not.toHaveBeenCalled();
  });

  test('not after a new password was requested', async () => {
    await secrets.set('LOCAL-SEC', '{"username":"ha","password":"old"}');
    await open('tovrinApp');
    await askForPassword();
    expect(await secrets.get('LOCAL-SEC')).toBeNull();
  });
});
