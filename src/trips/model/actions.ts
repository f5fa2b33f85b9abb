import type { BusinessTripRow } from '@/storage/trips/trips';

type Act = (row: BusinessTripRow) => unknown;

/** The actions on the card of a trip. The card offers only those that the server allows. */
export interface TripActions {
  /** Opens the bills of the trip. */
  handlerUploadDocument: Act;
  handlerConfirmTrip: Act;
  handlerEditTrips: Act;
  handlerDeleteTrip: Act;
  handlerReConfirmTrip: Act;
}
