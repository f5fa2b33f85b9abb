import { useState } from 'react';
import { dayjs } from '@/core/format/dates';
import { alertError } from '@/core/overlay/dialogs';
import type { useBusy } from '@/core/view/useBusy';
import { type BusinessTripRow, GetBusinesTrips, GetConfirmTrips } from '@/storage/trips/trips';
import type { ListedTrips } from '../model/context';
import { aroundThisMonth, dayOf, monthsOf, type TripDays } from '../model/days';
import type { Trip } from '../model/trip';
import { useRenewed } from '../parts/useRenewed';
import type { HomeEdition } from './rules';
import { useStatus } from './useStatus';

/** The user's own trips, or those whose result waits to be confirmed. */
type TripSource = 'trips' | 'results';

/** Days are "YYYYMMDD". */
interface Shown {
  source: TripSource;
  fromDate: string;
  toDate: string;
}

interface Loaded extends Shown {
  rows: BusinessTripRow[];
}

const loaders = { trips: GetBusinesTrips, results: GetConfirmTrips };

const listedIn = ({ fromDate, toDate, rows }: Omit<Loaded, 'source'>): ListedTrips => ({
  listed: { fromDate, toDate },
  trips: rows,
  head: rows[0] ?? {},
});
const none = listedIn({ fromDate: '', toDate: '', rows: [] });

/** The user's trips around the days of a new one: the list that is already known, or that of the trip's own months. */
export async function tripsAround({ fromDate, toDate }: TripDays, known: ListedTrips): Promise<ListedTrips> {
  if (+fromDate >= +known.listed.fromDate && +fromDate <= +known.listed.toDate) return known;
  const months = monthsOf(dayOf(fromDate), dayOf(toDate));
  const rows = await GetBusinesTrips(months.fromDate, months.toDate);
  return { ...listedIn({ ...months, rows }), head: rows[0] ?? known.head };
}

/** Like `tripsAround`, for a trip that the server has. Its own limits apply if a list has them. */
export async function tripsBeside(row: BusinessTripRow, known: ListedTrips): Promise<ListedTrips> {
  const isRow = ({ idTrip }: BusinessTripRow) => idTrip === row.idTrip;
  const among = known.trips.some(isRow) ? known : await tripsAround(row, known);
  const limitCost = row.limitCost || among.trips.find(isRow)?.limitCost || among.head.limitCost;
  return { ...among, head: { ...among.head, limitCost } };
}

export type TripLists = ReturnType<typeof useTripLists>;

/** What the hooks for the listed trips need. `run` runs one task at a time. */
export interface ListPlan {
  edition: HomeEdition;
  lists: TripLists;
  run: ReturnType<typeof useBusy>[1];
}

/**
 * The lists of the screen, each with its own period. The user's trips begin with this month, the results to confirm
 * with the months around it. A third view has the bills of a month.
 */
export function useTripLists() {
  const [days, setDays] = useState(() => ({ trips: monthsOf(dayjs(), dayjs()), results: aroundThisMonth() }));
  const lists = useRenewed<Shown, Loaded>({
    initialPeriod: { source: 'trips', ...days.trips },
    onError: alertError,
    load: async (shown) => ({ ...shown, rows: await loaders[shown.source](shown.fromDate, shown.toDate) }),
  });
  const { data } = lists;
  const [last, setLast] = useState(data);
  const [own, setOwn] = useState(none);
  if (data && data !== last) {
    const { source, fromDate, toDate } = data;
    setLast(data);
    setDays({ ...days, [source]: { fromDate, toDate } });
    if (source === 'trips') setOwn(listedIn(data));
  }
  const { status, hold } = useStatus(own.trips);
  const { source } = lists.period;
  const [isInBills, setInBills] = useState(false);
  return {
    ...lists,
    /** The days that each list shows, or showed last. */
    days,
    /** The user's own trips, also while the results are shown, because their first row has the limits for all trips. */
    own,
    isKnown: own !== none,
    isInResults: source === 'results',
    view: isInBills ? ('bills' as const) : source,
    showView(view: TripSource | 'bills') {
      setInBills(view === 'bills');
      // The user may have changed trips in the bills, so the list is loaded again after them.
      if (view !== 'bills' && (isInBills || view !== source)) void lists.show({ source: view, ...days[view] });
    },
    status,
    showStatus: (next: string | undefined) => hold({ status: next }),
    /**
     * Loads the user's own trips again after one was sent or decided on. If that one is outside the period, its months
     * are shown instead. Until the trips are loaded, no new one can be planned, because the user might plan the same
     * one again.
     */
    showTrip(trip: Trip | BusinessTripRow) {
      hold(trip);
      setOwn(none);
      const { fromDate, toDate } = trip;
      const { trips } = days;
      const isInView = !fromDate || !toDate || (+fromDate <= +trips.toDate && +toDate >= +trips.fromDate);
      return lists.renew({ source: 'trips', ...(isInView ? trips : monthsOf(dayOf(fromDate), dayOf(toDate))) });
    },
  };
}
