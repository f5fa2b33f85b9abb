import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { configureStore } from '@/core/state/store';
import type { TripContext } from '../model/context';
import type { TripPoint } from '../model/trip';
import { jorvek, type Quota } from './editions';
import { useTripPoints } from './useTripPoints';

jest.mock('@/core/overlay/toasts');

const quota: Quota = { listVehicle: [{ code: 'DRIVING', itemName: 'Ô tô' }], kmSup: 1_000 };
const context = {
  entry: 'new',
  days: { fromDate: '20270310', toDate: '20270312' },
  head: { quotaData: JSON.stringify(quota) },
  moneyLimit: 1_000_000,
} as TripContext;

/** A trip to two points. The map service answers when the test calls `found`. */
async function planned() {
  let answer = (_legs: object[]) => {};
  globalThis.fetch = () =>
    new Promise((resolve) => {
      answer = (legs) => resolve(Response.json({ statusCode: 200, content: JSON.stringify({ routes: [{ legs }] }) }));
    });
  const store = configureStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const step = { context, onDays: async () => context, onNext: () => undefined, onBack: () => undefined };
  const { result } = await renderHook(() => useTripPoints(step, jorvek), { wrapper });
  const provinceList: TripPoint[] = [0, 1].map((id) => ({ id, locationPoint: `10.${id + 1},106` }));
  await act(async () => result.current.edit({ locationStart: '10,106', provinceList }));
  await act(async () => void result.current.computeWay());
  return {
    points: () => result.current,
    distances: () => result.current.trip.provinceList?.map(({ distance }) => distance),
    found: (...metres: number[]) =>
      act(async () => answer(metres.map((value) => ({ distance: { value, text: `${value} m` } })))),
  };
}

test('a computed route keeps what the user entered meanwhile', async () => {
  const { points, distances, found } = await planned();
  await act(async () => points().change(1, (point) => ({ ...point, note: 'Gặp chủ cửa hàng' })));
  await found(1_500, 700);
  expect(distances()).toEqual([1_500, 700]);
  expect(points().trip.provinceList?.[1]).toMatchObject({ note: 'Gặp chủ cửa hàng', vehicalValue: 700 });
});

test('a route is ignored if the trip begins elsewhere by then, or if it has too few legs', async () => {
  const { points, distances, found } = await planned();
  await act(async () => points().edit({ locationStart: '11,107' }));
  await found(1_500, 700);
  expect(distances()).toEqual([undefined, undefined]);
  await act(async () => void points().computeWay());
  await found(1_500);
  expect(distances()).toEqual([undefined, undefined]);
});
