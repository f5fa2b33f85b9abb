import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import { fakeNetwork } from '@/platform/network/index.fake';
import { fakePermissions } from '@/platform/permissions/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { photosOf } from '@/storage/photos/photoReads';
import { HeaderAction } from './HeaderAction';

test.each([
  ['in a cellar', 'granted', false, 1, 0],
  ['with a network', 'granted', true, 1, 1],
  ['without permission', 'blocked', true, 0, 0],
] as const)('the camera of a row %s', async (_, permission, isOnline, kept, sent) => {
  eraseDatabases();
  await UpGradeDB();
  fakePermissions.set('camera', permission);
  fakeNetwork.set({ connected: isOnline, reachable: isOnline });
  globalThis.fetch = jest.fn(async () => new Response('{"status":100}'));
  const store = configureStore();
  store.dispatch({ type: 'SELECT_SHOP', shopinfo: { shopId: 5, shopCode: 'S5', auditDate: 20270101 } });
  // A visit from the history has its own day.
  store.dispatch({ type: 'SET_WORKINFO', workinfo: { shopId: 5, workDate: 20261230 } });
  store.dispatch({ type: 'SET_KPIINFO', kpiinfo: { id: 12 } });
  const active: boolean[] = [];
  store.subscribe(() => active.push(store.getState().GAppState.activeCamera));
  await render(
    <Provider store={store}>
      <HeaderAction item={{}} keyGroup="Tivi" keyValue={7} keyName="UA55" />
    </Provider>,
  );

  await fireEvent.press(screen.getByRole('button', { name: 'Chụp hình' }));
  await waitFor(() => expect(active).toEqual([true, false]));
  await screen.findByText(String(kept));
  await act(() => new Promise((later) => setTimeout(later, 100)));
  const own = { shopId: 5, shopCode: 'S5', reportId: 12, photoDate: 20261230, photoType: 'Tivi_7', photoDesc: 'UA55' };
  expect(await photosOf({ reportId: 12 })).toMatchObject(kept ? [{ ...own, fileUpload: sent }] : []);
  expect(fetch).toHaveBeenCalledTimes(sent);
});
