import { act, renderHook } from '@testing-library/react-native';
import { type BusinessTripRow, GetBusinesTrips } from '@/storage/trips/trips';
import type { ListedTrips } from '../model/context';
import { tripsAround, tripsBeside, useTripLists } from './useTripLists';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/trips/trips');

const march: ListedTrips = {
  listed: { fromDate: '20270301', toDate: '20270331' },
  trips: [{ idTrip: 3 } as BusinessTripRow],
  head: { remaining: 0 },
};
const ofApril = { idTrip: 4, remaining: 900_000 } as BusinessTripRow;

test.each<[string, string, BusinessTripRow[], string[][], unknown[]]>([
  ['20270331', '20270402', [ofApril], [], [0, 3]],
  ['20270410', '20270502', [ofApril], [['20270401', '20270531']], [900_000, 4]],
  // Without a row, the limits that are already known apply.
  ['20270410', '20270412', [], [['20270401', '20270430']], [0, undefined]],
])('a trip from %s to %s has the limits of its own months', async (fromDate, toDate, rows, asked, known) => {
  const list = jest.mocked(GetBusinesTrips).mockReset().mockResolvedValue(rows);
  const { head, trips } = await tripsAround({ fromDate, toDate }, march);
  expect([head.remaining, trips[0]?.idTrip]).toEqual(known);
  expect(list.mock.calls).toEqual(asked);
});

test.each<[string, Partial<BusinessTripRow>, string | undefined, number]>([
  ['of the list', { idTrip: 3, fromDate: 20270228 }, 'of March', 0],
  ['with limits of its own', { idTrip: 3, limitCost: 'its own' }, 'its own', 0],
  ['of another month', { idTrip: 4, fromDate: 20270410 }, 'of April', 1],
  ['of another month, with limits of its own', { idTrip: 4, fromDate: 20270410, limitCost: 'its own' }, 'its own', 1],
])('a trip %s is changed within its limits', async (_, row, limitCost, asked) => {
  const list = jest.mocked(GetBusinesTrips).mockReset();
  list.mockResolvedValue([{ idTrip: 5, limitCost: 'of April' } as BusinessTripRow]);
  const known = { ...march, head: { limitCost: 'of March' } };
  const { head } = await tripsBeside({ toDate: row.fromDate, ...row } as BusinessTripRow, known);
  expect([head.limitCost, list.mock.calls.length]).toEqual([limitCost, asked]);
});

test('if no list loads after a send, the old one is not shown, and no trip can be planned', async () => {
  const list = jest.mocked(GetBusinesTrips).mockReset().mockResolvedValue([ofApril]);
  const { result } = await renderHook(useTripLists);
  const known = () => [result.current.isKnown, !!result.current.data, result.current.period.fromDate];
  expect(known()[0]).toBe(true);
  list.mockRejectedValueOnce(new Error('no list'));
  await act(() => result.current.showTrip({ fromDate: '20300410', toDate: '20300411' }));
  expect(known()).toEqual([false, false, '20300401']);
  // The list of results doesn't show whether the trip arrived.
  await act(async () => result.current.showView('results'));
  expect(known()[0]).toBe(false);

  list.mockRejectedValueOnce(new Error('no list'));
  await act(() => result.current.showTrip({ fromDate: '20300410', toDate: '20300411' }));
  await act(async () => void (await result.current.reload()));
  expect(known()).toEqual([true, true, '20300401']);
});
