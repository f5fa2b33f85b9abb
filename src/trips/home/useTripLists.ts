import { useState } from 'react';
import { dayjs } from '@/core/format/dates';
import { alertError } from '@/core/overlay/dialogs';
import { usePeriodData } from '@/core/view/usePeriodData';
import { type BusinessTripRow, GetBusinesTrips, GetConfirmTrips } from '@/storage/trips/trips';
import type { ListedTrips } from '../model/context';
import { aroundThisMonth, dayOf, monthsOf, type TripDays } from '../model/days';

/** The own trips, or those whose result waits to be confirmed. */
export type TripSource = 'trips' | 'results';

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

/** The trips of some days, each list with its own: at first those of this month, and the results that wait around it. */
export function useTripLists() {
  const [days, setDays] = useState(() => ({ trips: monthsOf(dayjs(), dayjs()), results: aroundThisMonth() }));
  const lists = usePeriodData<Shown, Loaded>({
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
  return {
    ...lists,
    /** The days that each list shows, or showed last. */
    days,
    /** The own trips also while the results are in view: their first row tells what holds for all of them. */
    own,
    isKnown: own !== none,
  };
}
