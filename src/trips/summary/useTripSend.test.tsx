/*
 * Runs useTripSend against a real store, with dialogs and trip storage mocked, and checks what is
 * uploaded and what remains in the store. Each hook test builds its page with summary(), which
 * queues the upload answers, then sends and edits through the returned helpers. The focus is on
 * sends with an unclear outcome, where a repeated send must neither register a trip twice nor lose
 * it. The last table checks actionOf alone, under a fixed clock.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { alertError, confirm } from '@/core/overlay/dialogs';
import { AppCreateAction } from '@/core/state/actions';
import { configureStore } from '@/core/state/store';
import { type BusinessTripRow, GetBusinesTrips, UploadBusiness } from '@/storage/trips/trips';
import type { Entry, TripContext } from '../model/context';
import type { TripKind } from '../model/kinds';
import type { Trip } from '../model/trip';
import { actionOf } from './sending';
import { useTripSend } from './useTripSend';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/trips/trips');

/**
 * Differs from the listed row in form only: text against number, and a trailing space in the note.
 * Both reduce to 20270310, 20270312, 844000 and the trimmed note, so arrivedAs can match them.
 */
const trip: Trip = { fromDate: '20270310', toDate: 20270312, totalSupport: 844_000, note: 'Khai trương ' };
const inList = { fromDate: 20270310, toDate: 20270312, totalSupport: '844000', note: 'Khai trương' };
const listed = { idTrip: 7, ...inList } as BusinessTripRow;
const accepted = { isAccepted: true, isLost: false, text: 'ok' };
const lost = { isAccepted: false, isLost: true, text: 'no answer' };
const refused = { isAccepted: false, isLost: false, text: 'no' };
const failed = { isAccepted: false, isLost: false, text: '' };

/** The summary of a trip. Its sends get these answers, one after the other. */
async function summary(...answers: (typeof accepted)[]) {
  jest.mocked(confirm).mockResolvedValue(true);
  // Drops the calls and unused answers of earlier tests, so sent() counts this test's uploads
  // only.
  const upload = jest.mocked(UploadBusiness).mockReset();
  for (const answer of answers) upload.mockResolvedValueOnce(answer);
  const store = configureStore();
  const put = (itemTrips: Trip) => void store.dispatch(AppCreateAction.SetBusinesTrips(itemTrips));
  const now = () => store.getState().GAppState.tripResult as Trip;
  put(trip);
  const onNext = jest.fn();
  const context = { entry: 'new', trips: [] as TripContext['trips'] } as TripContext;
  const step = { context, onDays: async () => context, onNext, onBack: () => undefined };
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => useTripSend(step), { wrapper });
  return {
    onNext,
    now,
    edit: (change: Trip) => act(async () => put({ ...now(), ...change })),
    /** Replaces the known trips, as if the user had chosen other days and then the old ones again. */
    relist(...trips: BusinessTripRow[]) {
      // Swaps the array instead of changing it, so the list that a failed send stored as "before"
      // stays empty and row 7 still counts as new.
      context.trips = trips;
    },
    send: () => act(async () => void (await result.current.send())),
    // Both sends start from the same render, before any state change can reach the second.
    press: () => act(async () => void (await Promise.all([result.current.send(), result.current.send()]))),
    sent: () => upload.mock.calls.map(([action, body]) => [action, (body as Trip).idTrip, (body as Trip).totalSupport]),
  };
}

test('two presses send a trip once, and only its days are kept', async () => {
  const { press, sent, now, onNext } = await summary(accepted, accepted);
  await press();
  expect(sent()).toEqual([['INSERT', undefined, 844_000]]);
  // toEqual ignores undefined keys, so the unset date filters need no mention.
  expect(now()).toEqual({ loadCalendar: false, fromDate: '20270310', toDate: 20270312 });
  expect(onNext).toHaveBeenCalledTimes(1);
});

test('a refused trip stays as it is', async () => {
  const { send, now, onNext } = await summary(refused);
  await send();
  expect(alertError).toHaveBeenCalledWith('no');
  expect(now()).toEqual(trip);
  expect(onNext).not.toHaveBeenCalled();
});

test.each([
  ['an answer', lost],
  ['a reason why not', failed],
])('a trip that arrived although its send failed without %s is changed to what the page shows', async (_, answer) => {
  // The second send finds id 7 by the 844000 that was sent, not the edited 900000. It is lost too,
  // but the id is kept, so the third send updates without asking for the list again.
  const { send, edit, relist, sent } = await summary(answer, lost, accepted);
  await send();
  relist(listed);
  jest.mocked(GetBusinesTrips).mockResolvedValueOnce([listed]);
  await edit({ totalSupport: 900_000 });
  await send();
  await send();
  expect(sent()).toEqual([
    ['INSERT', undefined, 844_000],
    ['UPDATE', 7, 900_000],
    ['UPDATE', 7, 900_000],
  ]);
});

test('a trip that did not arrive is registered again, but only after the list has loaded', async () => {
  const { send, sent } = await summary(lost, accepted);
  await send();
  // The lookup runs before the upload, so its failure leaves the accepted answer queued and the
  // trip still marked as unanswered.
  jest.mocked(GetBusinesTrips).mockRejectedValueOnce(new Error('no list'));
  await send();
  expect(alertError).toHaveBeenLastCalledWith('no list');
  // A total of 1 differs from 844000, so this row is another trip and no id is taken from it.
  jest.mocked(GetBusinesTrips).mockResolvedValueOnce([{ ...listed, totalSupport: 1 }]);
  await send();
  expect(sent().map(([action]) => action)).toEqual(['INSERT', 'INSERT']);
});

test.each<[TripKind, Entry, Trip, string]>([
  ['glnSR', 'new', { fromDate: '20270310' }, 'PLUS'],
  ['gln', 'new', { fromDate: 20270401 }, 'INSERT'],
  ['glnSUP', 'edit', { fromDate: 20270310, idTrip: 7 }, 'UPDATE'],
  ['glnSR', 'again', { fromDate: 20270310, idTrip: 7 }, 'RECONFIRM'],
  ['default', 'plus', { fromDate: 20270310 }, 'INSERT'],
])('%s sends a trip that is %s %j as %s', (kind, entry, sent, action) => {
  // Makes March 2027 the current month, so 20270310 gives PLUS and 20270401 gives INSERT.
  jest.useFakeTimers({ now: new Date('2027-03-10T09:00') });
  expect(actionOf(sent, entry, kind)).toBe(action);
  jest.useRealTimers();
});
