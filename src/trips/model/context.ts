import type { Place } from '@/components/map';
import type { BusinessTripRow, BusinessTripRowHead } from '@/storage/trips/trips';
import type { TripDays } from './days';
import type { Trip } from './trip';

/** What the wizard is for: a new trip, one that was already made, a change, or a trip that is confirmed again. */
export type Entry = 'new' | 'plus' | 'edit' | 'again';

/** The user's own trips in a period. */
export interface ListedTrips {
  /** The period for which the trips were loaded. */
  listed: TripDays;
  trips: readonly BusinessTripRow[];
  /** Facts about the whole list, from its first row. */
  head: BusinessTripRowHead;
}

/** What the steps know besides the trip's record, such as the user's trips around the same time. */
export interface TripContext extends ListedTrips {
  entry: Entry;
  /** The days of a new trip, or those that an existing trip had. */
  days: TripDays;
  /** Money that is left, in VND. */
  moneyLimit: number;
  /** Where the phone is, once that is known. */
  position?: Place;
  /** The trip, and the facts about the list, as they were when the costs in the trip's record were entered. */
  priced?: { trip: Trip; head: BusinessTripRowHead };
}

/** A step of the wizard. When the user goes on, it stores its entries in the trip's record and calls `onNext`. */
export interface StepProps {
  context: TripContext;
  /**
   * Moves a new trip to other days and returns the new context. If the trip isn't allowed on these days, tells the user
   * why and returns undefined.
   */
  onDays: (days: TripDays) => Promise<TripContext | undefined>;
  onNext: () => unknown;
  /** If this leaves the wizard and entries would be lost, the user is asked first. */
  onBack: (hasEntries?: boolean) => unknown;
}
