import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { TODAY } from '@/core/format/dates';
import { AppCreateAction } from '@/core/state/actions';
import { configureStore } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';
import { fakeCamera } from '@/platform/camera/index.fake';
import { fakeLocation } from '@/platform/location/index.fake';
import { fakePermissions } from '@/platform/permissions/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '@/storage/database';
import { photos, storeList } from '@/storage/tables';
import { useOverview } from './useOverview';

jest.mock('@/core/overlay/toasts');

const shop = { shopId: 5, auditDate: TODAY, imageUrl: null as string | null, latitude: 0, longitude: 0 };
const photo = { shopId: 5, photoDate: TODAY, reportId: -1, photoType: '-1', photoPath: 'a.jpg' };

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  fakeCamera.launches = [];
});

async function open(store: typeof shop) {
  await Insert(storeList, [store]);
  const redux = configureStore();
  const openStore = (opened: Partial<ShopInfo>) => redux.dispatch(AppCreateAction.SetShopInfo(opened));
  await openStore(store);
  const { result } = await renderHook(() => useOverview(store), {
    wrapper: ({ children }) => <Provider store={redux}>{children}</Provider>,
  });
  return {
    shoot: () => act(async () => void (await result.current())),
    shown: () => redux.getState().GAppState.shopinfo,
    openStore,
  };
}

const stored = async () => (await query('SELECT latitude, longitude FROM storeList'))[0];

test("a store without a picture gets the position of today's overview photo", async () => {
  await Insert(photos, [{ ...photo, latitude: 10, longitude: 106 }]);
  const { shown } = await open(shop);
  await waitFor(() => expect(shown()).toMatchObject({ shopId: 5, latitude: 10, longitude: 106 }));
  expect(await stored()).toEqual({ latitude: 10, longitude: 106 });
});

test.each([
  ['has a picture', { imageUrl: 'b.png' }, { latitude: 10, longitude: 106 }],
  ['was photographed at an unknown place', {}, { latitude: 0, longitude: 0 }],
])('a store that %s keeps its position', async (_, more, place) => {
  await Insert(photos, [{ ...photo, ...place }]);
  await open({ ...shop, ...more, latitude: 11, longitude: 107 });
  await act(() => new Promise((later) => setTimeout(later, 20)));
  expect(await stored()).toEqual({ latitude: 11, longitude: 107 });
});

test('a store without a position can be photographed only if the phone knows its own position', async () => {
  fakeCamera.next = null;
  fakeLocation.fail('no satellite');
  const { shoot } = await open(shop);
  await shoot();
  expect(fakeCamera.launches).toHaveLength(0);
  fakeLocation.move({ latitude: 10, longitude: 106 });
  await shoot();
  expect(fakeCamera.launches).toHaveLength(1);
});

test.each([
  ['is shown', 5, { shopId: 5, imageUrl: expect.stringMatching(/jpg$/), latitude: 10, longitude: 106 }],
  ['does not change another store that is open by then', 6, { shopId: 6 }],
])('a new picture that arrives late %s', async (_, shopId, expected) => {
  fakePermissions.set('camera', 'granted');
  fakeCamera.next = ['AAAA'];
  const { shoot, shown, openStore } = await open({ ...shop, latitude: 10, longitude: 106 });
  globalThis.fetch = async (address) => {
    const isFile = String(address).endsWith('upload/photos');
    if (isFile) await openStore({ shopId });
    return new Response(JSON.stringify(isFile ? { status: 100 } : { status: 200, messeger: 'Đã lưu' }));
  };
  await shoot();
  expect(shown()).toEqual(expected);
});
