import type { BusinessTripRow } from '@/storage/trips/trips';

type Act = (row: BusinessTripRow) => unknown;

/** What the card of a trip offers, as far as the server allows it. */
export interface TripActions {
  handlerEditTrips: Act;
  handlerReConfirmTrip: Act;
  handlerDeleteTrip: Act;
  handlerConfirmTrip: Act;
  /** Its bills. */
  handlerUploadDocument: Act;
  /** The reason that goes with a decision lies on the row itself. */
  handlerNote: (row: BusinessTripRow, confirmNote: string) => void;
}
