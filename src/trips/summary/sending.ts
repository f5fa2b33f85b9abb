import type { BusinessTripRow, TripAction } from '@/storage/trips/trips';
import type { Entry } from '../model/context';
import { isInMonth, thisMonth } from '../model/days';
import type { TripKind } from '../model/kinds';
import type { Trip } from '../model/trip';

const ofMonth: readonly TripKind[] = ['gln', 'glnSR', 'glnSUP'];

/** What the server does with a trip. A new one of the running month is an additional one in some editions. */
export function actionOf({ idTrip, fromDate = '' }: Trip, entry: Entry, kind: TripKind): TripAction {
  if (entry === 'again') return 'RECONFIRM';
  if (idTrip) return 'UPDATE';
  return ofMonth.includes(kind) && isInMonth(fromDate, thisMonth()) ? 'PLUS' : 'INSERT';
}

const facts = ({ fromDate, toDate, totalSupport, note }: Trip | BusinessTripRow) =>
  JSON.stringify([Number(fromDate), Number(toDate), Number(totalSupport), (note ?? '').trim()]);

/** The trip of the server's list that is the one sent, and was not there before. */
export const arrivedAs = (sent: Trip, listed: readonly BusinessTripRow[], before: readonly BusinessTripRow[]) =>
  listed.find((row) => facts(row) === facts(sent) && !before.some(({ idTrip }) => idTrip === row.idTrip));
