import { StackActions } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { keyValue } from '@/platform/keyValue';
import { CreateDb } from '@/storage/database';
import { navigationRef } from '../../navigation/navigation';
import { OverlayHost } from '../../overlay/overlay';
import { HomeNavigation } from '../HomeNavigation';
import { routes } from '../routes';
import { store } from '../store';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

// Each test loads every screen.
jest.setTimeout(240_000);

export const emptyReport = {
  id: null,
  jsonData: '[null]',
  jsonConfig: '{}',
  dataView: '[{}]',
  dataTask: '[{}]',
  config: '7',
};

/**
 * Opens one screen after the other while the server gives the same reply to every request. Each kind of reply has a
 * file of its own, because jest runs files in parallel.
 */
export async function expectScreensToStand(reply: object) {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockReturnValue();
  let asked = 0;
  globalThis.fetch = async () => {
    asked++;
    return Response.json(reply);
  };
  /** Waits until the replies are drawn and cause no more requests. */
  const allAnswered = async () => {
    for (let before = -1; before !== asked; ) {
      before = asked;
      await act(() => new Promise((later) => setTimeout(later)));
    }
  };
  await keyValue.set('EmployeeId', '7');
  await CreateDb(7);
  store.dispatch({ type: 'SET_USERINFO', userinfo: { employeeId: 7 } });
  store.dispatch({ type: 'SET_WORKINFO', workinfo: { shopId: 5, workDate: 20270101 } });
  store.dispatch({ type: 'SET_KPIINFO', kpiinfo: { id: 12 } });
  const { unmount } = await render(
    <Provider store={store}>
      <OverlayHost>
        <HomeNavigation />
      </OverlayHost>
    </Provider>,
  );
  const fallen = [];
  for (const [route, { needs = [] }] of Object.entries(routes)) {
    const params = Object.fromEntries(needs.map((param) => [param, {}]));
    await act(async () => navigationRef.dispatch(StackActions.push(route, params)));
    await allAnswered();
    if (screen.queryByText(/ không hiển thị được|Không hiển thị được/)) fallen.push(route);
    await act(async () => navigationRef.dispatch(StackActions.popToTop()));
  }
  expect(fallen).toEqual([]);
  await unmount();
}
