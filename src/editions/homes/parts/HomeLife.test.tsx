import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { dayjs } from '@/core/format/dates';
import { GetNotificationList } from '@/core/messages/download';
import { navigationRef } from '@/core/navigation/navigation';
import { configureStore } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { fakePush } from '@/platform/push/index.fake';
import { syncHome } from '@/storage/download/homeSync';
import { HomeLife } from './HomeLife';
import { syncRule } from './syncs';

jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('@/storage/download/homeSync', () => ({ syncHome: jest.fn() }));
jest.mock('@/storage/menus/menus', () => ({ GetMenu: async () => [] }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/core/messages/download', () => ({ GetNotificationList: jest.fn(), fetchDataNotify: jest.fn() }));

let mockIsFocused = true;

const navigate = jest.fn();
const Page = () => <AppText>Chức năng</AppText>;

const day = (later: number) => Number(dayjs().add(later, 'day').format('YYYYMMDD'));

async function start(userinfo: object) {
  const store = configureStore();
  store.dispatch({ type: 'SET_USERINFO', userinfo });
  const home = () => (
    <Provider store={store}>
      <HomeLife navigation={{ navigate } as never} Page={Page} />
    </Provider>
  );
  const { rerender, unmount } = await render(home());
  return { store, unmount, drawAgain: () => rerender(home()) };
}
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  navigationRef.navigate = navigate;
});
afterEach(() => jest.useRealTimers());

test.each([
  ['nobody', {}, false],
  ['an account without an end', { employeeId: 7 }, true],
  ['an end that is no date', { employeeId: 7, expriedDate: null }, true],
  ['the day before the end', { employeeId: 7, expriedDate: day(1) }, true],
  ['the day of the end', { employeeId: 7, expriedDate: day(0) }, false],
])('after the splash, %s', async (_, userinfo, isIn) => {
  const { store, unmount } = await start(userinfo);
  await pass(2900);
  screen.getByText('Welcome');
  await pass(200);
  expect(!!screen.queryByText('Chức năng')).toBe(isIn);
  expect(!!screen.queryByPlaceholderText('Mật khẩu')).toBe(!isIn);
  expect(syncHome).toHaveBeenCalledTimes(isIn ? 1 : 0);
  expect(!!store.getState().GAppState.userinfo.employeeId).toBe(isIn);
  await unmount();
});

test('only a message that the user opens leads to another screen, and only after a sign-in', async () => {
  const { store, unmount } = await start({});
  await pass(3100);
  const message = { notification: { title: 'Khuyến mãi' }, data: { hyperLinks: 'ShopList' } };
  fakePush.deliver('opened', message);
  expect(navigate).not.toHaveBeenCalled();

  await act(() => store.dispatch({ type: 'SET_USERINFO', userinfo: { employeeId: 7 } }));
  await pass(100);
  expect(syncHome).toHaveBeenCalledTimes(1);
  await act(() => fakePush.deliver('background', message));
  await act(() => fakePush.deliver('foreground', message));
  expect(navigate).not.toHaveBeenCalled();
  await act(() => fakePush.deliver('opened', message));
  expect(navigate.mock.calls).toEqual([['ShopList']]);
  await unmount();
});

test.each([
  [true, 2],
  [undefined, 0],
])('a home that fetches messages whenever it comes to the front: %s', async (fetchesMessages, times) => {
  Object.assign(syncRule, { fetchesMessages });
  const { unmount, drawAgain } = await start({ employeeId: 7 });
  await pass(3100);
  for (const isFocused of [false, true]) {
    mockIsFocused = isFocused;
    await drawAgain();
  }
  expect(GetNotificationList).toHaveBeenCalledTimes(times);
  await unmount();
});
