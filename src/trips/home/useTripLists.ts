import { useState } from 'react';
import { dayjs } from '@/core/format/dates';
import { alertError } from '@/core/overlay/dialogs';
import { usePeriodData } from '@/core/view/usePeriodData';
import {
  type BusinessTripRow,
  type BusinessTripRowHead,
  GetBusinesTrips,
  GetConfirmTrips,
} from '@/storage/trips/trips';
import { monthsOf } from '../model/days';

/** The own trips, or those whose result waits to be confirmed. */
export type TripSource = 'trips' | 'results';

/** Days are "YYYYMMDD". */
interface Shown {
  source: TripSource;
  fromDate: string;
  toDate: string;
}

interface Loaded {
  source: TripSource;
  rows: BusinessTripRow[];
}

const loaders = { trips: GetBusinesTrips, results: GetConfirmTrips };
const noTrips: BusinessTripRow[] = [];

/** The trips of some days, those of this month at first. */
export function useTripLists() {
  const [initialPeriod] = useState<Shown>(() => ({ source: 'trips', ...monthsOf(dayjs(), dayjs()) }));
  const lists = usePeriodData<Shown, Loaded>({
    initialPeriod,
    onError: alertError,
    load: async ({ source, fromDate, toDate }) => ({ source, rows: await loaders[source](fromDate, toDate) }),
  });
  const { data } = lists;
  const [trips, setTrips] = useState(noTrips);
  if (data?.source === 'trips' && data.rows !== trips) setTrips(data.rows);
  const head: BusinessTripRowHead = trips[0] ?? {};
  return {
    ...lists,
    /** The own trips also while the results are in view: their first row tells what holds for all of them. */
    trips,
    head,
    isKnown: trips !== noTrips,
  };
}
