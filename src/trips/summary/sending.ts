import type { BusinessTripRow, TripAction } from '@/storage/trips/trips';
import type { Entry } from '../model/context';
import { isInMonth, thisMonth } from '../model/days';
import type { TripKind } from '../model/kinds';
import type { Trip } from '../model/trip';

const ofMonth: readonly TripKind[] = ['gln', 'glnSR', 'glnSUP'];

/** The action with which a trip is sent. In one edition, a new trip of the current month is an additional one. */
export function actionOf({ idTrip, fromDate = '' }: Trip, entry: Entry, kind: TripKind): TripAction {
  if (entry === 'again') return 'RECONFIRM';
  if (idTrip) return 'UPDATE';
  return ofMonth.includes(kind) && isInMonth(fromDate, thisMonth()) ? 'PLUS' : 'INSERT';
}

const facts = ({ fromDate, toDate, totalSupport, note }: Trip | BusinessTripRow) =>
  JSON.stringify([Number(fromDate), Number(toDate), Number(totalSupport), (note ?? '').trim()]);

/** Finds the sent trip in the server's list, among the trips that were not there before. */
export const arrivedAs = (sent: Trip, listed: readonly BusinessTripRow[], before: readonly BusinessTripRow[]) =>
  listed.find((row) => facts(row) === facts(sent) && !before.some(({ idTrip }) => idTrip === row.idTrip));
