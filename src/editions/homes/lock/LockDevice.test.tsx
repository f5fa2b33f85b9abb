import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { fakeApp } from '@/platform/appState/index.fake';
import { device } from '@/platform/device';
import { fakeNetwork } from '@/platform/network/index.fake';
import { LockDevice } from './LockDevice';

// Uses the windows of Android. Those of an iPhone wait until the window of the previous test has closed.
jest.mock('@/platform/windows', () => jest.requireActual('@/platform/windows/index.ts'));
jest.spyOn(console, 'log').mockReturnValue();

const usual = 'Tài khoản này chưa được đăng ký sử dụng trên thiết bị này.';
const title = 'Gửi yêu cầu đăng ký';
const sent = jest.fn<Promise<Response>, [string, RequestInit]>();
const answer = (reply: object) => sent.mockImplementation(async () => new Response(JSON.stringify(reply)));
const accessOf = (access: unknown, message: unknown = null) => ({ statusId: 200, data: [{ access, message }] });

beforeEach(() => {
  sent.mockReset();
  globalThis.fetch = sent as never;
  fakeNetwork.set({ connected: true });
});

const store = configureStore();
const lock = (employeeId = 7) => (
  <Provider store={store}>
    <LockDevice userinfo={{ employeeId }} />
  </Provider>
);
const settle = () => act(() => new Promise((done) => setTimeout(done, 20)));
async function open(employeeId?: number) {
  await render(lock(employeeId));
  await settle();
}
async function comeBack() {
  fakeApp.go('background');
  fakeApp.go('active');
  await settle();
}

test.each([
  ['no word', accessOf(0), usual],
  ['a word', accessOf('0', 'Liên hệ quản lý'), 'Liên hệ quản lý'],
  ['access', accessOf(1), undefined],
  ['no decision', accessOf(null), undefined],
  ['no record', { statusId: 200, data: [] }, undefined],
  ['a lost session', { ...accessOf(0), statusId: 401 }, undefined],
])('an answer with %s', async (_, reply, message) => {
  answer(reply);
  await open();
  expect(!!screen.queryByText(title)).toBe(!!message);
  if (message) screen.getByText(message);
});

test('only a new reply of the server unlocks the phone, and nothing is asked before a sign-in', async () => {
  answer(accessOf(0));
  await open(0);
  await comeBack();
  expect(sent).not.toHaveBeenCalled();

  await screen.rerender(lock());
  await settle();
  screen.getByText(title);
  fakeNetwork.set({ connected: false });
  answer(accessOf(1));
  await comeBack();
  screen.getByText(title);
  fakeNetwork.set({ connected: true });
  await comeBack();
  expect(screen.queryByText(title)).toBeNull();
});

test('the checked phone is the one to register, and the reply disappears after ten seconds', async () => {
  answer(accessOf(0));
  await open();
  const code = await device.uniqueId();
  screen.getByText(`Mã thiết bị ${code}`);
  const asked = JSON.parse(String(sent.mock.calls[0]?.[1].body));
  expect({ ...asked, deviceInfo: typeof asked.deviceInfo }).toEqual({
    deviceId: code,
    deviceInfo: 'string',
    GPSInfo: null,
    platform: device.os,
  });

  answer({ statusId: 200, messager: 'Đã nhận yêu cầu' });
  const later = jest.spyOn(globalThis, 'setTimeout');
  await fireEvent.press(screen.getByText(title));
  await settle();
  screen.getByText('Đã nhận yêu cầu');
  expect(sent.mock.calls.at(-1)?.[1].headers).toMatchObject({ deviceId: code });
  const timer = later.mock.calls.findIndex(([, delay]) => delay === 10_000);
  clearTimeout(later.mock.results[timer]?.value);
  const [clear] = later.mock.calls[timer] ?? [];
  await act(() => (clear as () => void)());
  expect(screen.queryByText('Đã nhận yêu cầu')).toBeNull();
  later.mockRestore();
});
