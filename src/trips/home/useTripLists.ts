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

/** The own trips, or those whose result waits to be confirmed. */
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

/** The trips among which a new one will stand: those that are known already, or those of its own months. */
export async function tripsAround({ fromDate, toDate }: TripDays, known: ListedTrips): Promise<ListedTrips> {
  if (+fromDate >= +known.listed.fromDate && +fromDate <= +known.listed.toDate) return known;
  const months = monthsOf(dayOf(fromDate), dayOf(toDate));
  const rows = await GetBusinesTrips(months.fromDate, months.toDate);
  return { ...listedIn({ ...months, rows }), head: rows[0] ?? known.head };
}

/** The same for a trip that the server has. It keeps its own limits, where a list tells them. */
export async function tripsBeside(row: BusinessTripRow, known: ListedTrips): Promise<ListedTrips> {
  const isRow = ({ idTrip }: BusinessTripRow) => idTrip === row.idTrip;
  const among = known.trips.some(isRow) ? known : await tripsAround(row, known);
  const limitCost = row.limitCost || among.trips.find(isRow)?.limitCost || among.head.limitCost;
  return { ...among, head: { ...among.head, limitCost } };
}

export type TripLists = ReturnType<typeof useTripLists>;

/** What is done with trips of the lists. One thing at a time runs. */
export interface ListPlan {
  edition: HomeEdition;
  lists: TripLists;
  run: ReturnType<typeof useBusy>[1];
}

/**
 * The trips of some days, each list with its own: at first those of this month, and the results that wait around it. In
 * their place also what the trips of a month have cost.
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
    /** The own trips also while the results are in view: their first row tells what holds for all of them. */
    own,
    isKnown: own !== none,
    isInResults: source === 'results',
    view: isInBills ? ('bills' as const) : source,
    showView(view: TripSource | 'bills') {
      setInBills(view === 'bills');
      // Who has settled something finds it in the trips, too.
      if (view !== 'bills' && (isInBills || view !== source)) void lists.show({ source: view, ...days[view] });
    },
    status,
    showStatus: (next: string | undefined) => hold({ status: next }),
    /**
     * The own trips where one stands that was sent, also in months that were not in view. Until they are there nobody
     * plans another: it might be the same.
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
