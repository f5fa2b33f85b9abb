import type { Place } from '@/components/map';
import type { BusinessTripRow, BusinessTripRowHead } from '@/storage/trips/trips';
import type { TripDays } from './days';
import type { Trip } from './trip';

/** How a trip came to be planned: a new one, one that was made already, a change, or one that is confirmed again. */
export type Entry = 'new' | 'plus' | 'edit' | 'again';

/** The own trips of some days. */
export interface ListedTrips {
  /** In which each of them has at least a day. */
  listed: TripDays;
  trips: readonly BusinessTripRow[];
  /** What the first row of the list says for all of them. */
  head: BusinessTripRowHead;
}

/** What every step knows of the trip that is planned, besides its record: also the trips among which it will stand. */
export interface TripContext extends ListedTrips {
  entry: Entry;
  /** The days with which the trip begins. */
  days: TripDays;
  /** Money that is left, in VND. */
  moneyLimit: number;
  /** Where the phone is, once that is known. */
  position?: Place;
  /** The trip, and what held for it, when the costs in its record were entered. */
  priced?: { trip: Trip; head: BusinessTripRowHead };
}

/** A step of the wizard: it lays what was entered into the trip's record and goes on, or leaves that as it is and goes back. */
export interface StepProps {
  context: TripContext;
  /**
   * A new trip is to go on other days. Answers what holds for it then; nothing when it must not, as the user is told.
   */
  onDays: (days: TripDays) => Promise<TripContext | undefined>;
  onNext: () => unknown;
  /** Whoever leaves the wizard is asked first when something is entered. */
  onBack: (hasEntries?: boolean) => unknown;
}
