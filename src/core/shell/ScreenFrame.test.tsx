import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Navigation } from '../navigation/navigation';
import { AppText } from '../view/AppText';
import { routes } from './routes';
import { ScreenFrame } from './ScreenFrame';
import { store } from './store';

const goBack = jest.fn();
beforeEach(() => {
  goBack.mockClear();
  jest.spyOn(console, 'error').mockReturnValue();
});

/** What the server answered for the name of a store. */
let name: unknown;
const Store = () => <AppText>{(name as string).toUpperCase()}</AppText>;

const open = (route: string, params?: object, canGoBack = true) =>
  render(
    <Provider store={store}>
      <ScreenFrame
        route={{ name: route, params }}
        needs={routes[route]?.needs}
        navigation={{ goBack, canGoBack: () => canGoBack } as unknown as Navigation}
      >
        <Store />
      </ScreenFrame>
    </Provider>,
  );

test('a screen that cannot be drawn leaves a way back, and shows when it can be drawn again', async () => {
  name = { text: 'Minh Anh' };
  await open('ShopPage');
  await fireEvent.press(screen.getByLabelText('Quay lại'));
  expect(goBack).toHaveBeenCalled();
  name = 'Minh Anh';
  await fireEvent.press(screen.getByText('Thử lại'));
  screen.getByText('MINH ANH');
});

test('where no way leads back, the user can still sign out', async () => {
  name = undefined;
  store.dispatch({ type: 'SET_USERINFO', userinfo: { employeeId: 7 } });
  await open('HomePageMain', undefined, false);
  screen.getByText('Đăng xuất');
});

const needy = Object.entries(routes).flatMap(([route, { needs = [] }]) => needs.map((param) => [route, param]));

test.each(needy)('%s opens with the parameter %s, but not with only a menu item', async (route, param) => {
  name = 'Minh Anh';
  const { unmount } = await open(route, { menuitem: {} });
  screen.getByText('Chưa đủ thông tin để mở màn hình này');
  await unmount();
  await open(route, { [param]: 0 });
  screen.getByText('MINH ANH');
});
