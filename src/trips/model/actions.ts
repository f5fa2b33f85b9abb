import type { BusinessTripRow } from '@/storage/trips/trips';

type Act = (row: BusinessTripRow) => unknown;

/** What the card of a trip offers, as far as the server allows it. */
export interface TripActions {
  /** Its bills. */
  handlerUploadDocument: Act;
  handlerConfirmTrip: Act;
  handlerEditTrips: Act;
  handlerDeleteTrip: Act;
  handlerReConfirmTrip: Act;
}
