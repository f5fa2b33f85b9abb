import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { syncHome } from '@/storage/download/homeSync';
import { menulist } from '@/storage/tables';
import { Home } from './Home';

jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('@/storage/download/homeSync', () => ({ syncHome: jest.fn() }));

test('after a sign-in, the home shows the functions that are on the phone and starts a sync', async () => {
  eraseDatabases();
  await UpGradeDB();
  await Insert(menulist, [{ id: 1, menuNameVN: 'Bán hàng', byShop: 0 }]);
  const store = configureStore();
  await render(
    <Provider store={store}>
      <Home navigation={{} as never} route={{} as never} />
    </Provider>,
  );
  screen.getByPlaceholderText('Mật khẩu');
  expect(syncHome).not.toHaveBeenCalled();

  await act(() => store.dispatch({ type: 'SET_USERINFO', userinfo: { employeeId: 7 } }));
  await screen.findByText('Bán hàng');
  expect(jest.mocked(syncHome).mock.calls).toEqual([[expect.objectContaining({ title: 'Sync data' })]]);
});
