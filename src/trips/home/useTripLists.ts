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

/** The own trips, or those whose result waits to be confirmed. */
export type TripSource = 'trips' | 'results';

/** Days are "YYYYMMDD". */
interface Shown {
  source: TripSource;
  fromDate: string;
  toDate: string;
}

const asDay = (day: ReturnType<typeof dayjs>) => day.format('YYYYMMDD');
const loaders = { trips: GetBusinesTrips, results: GetConfirmTrips };

/** The trips of some days, those of this month at first. */
export function useTripLists() {
  const [initialPeriod] = useState<Shown>(() => ({
    source: 'trips',
    fromDate: asDay(dayjs().startOf('month')),
    toDate: asDay(dayjs().endOf('month')),
  }));
  /** What holds for all trips is told with the own ones only. */
  const [head, setHead] = useState<BusinessTripRowHead>({});
  const [trips, setTrips] = useState<BusinessTripRow[]>([]);
  const lists = usePeriodData<Shown, BusinessTripRow[]>({
    initialPeriod,
    onError: alertError,
    async load({ source, fromDate, toDate }) {
      const rows = await loaders[source](fromDate, toDate);
      if (source === 'trips') {
        setHead(rows[0] ?? {});
        setTrips(rows);
      }
      return rows;
    },
  });
  return { ...lists, head, trips };
}
