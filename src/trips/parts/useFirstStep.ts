import { useFault } from '@/components/form/fault';
import { useBusy } from '@/core/view/useBusy';
import { useEdits } from '@/core/view/useEdits';
import type { StepProps } from '../model/context';
import { daysOf, type TripDays } from '../model/days';
import { type Trip, useTrip } from '../model/trip';

const asItIs = (trip: Trip) => trip;

/**
 * The state of the first step. The entries are stored in the trip's record when the user goes on, and discarded when
 * they go back. `complete` changes the values with which the form opens.
 */
export function useFirstStep({ context, onDays, onNext, onBack }: StepProps, complete = asItIs) {
  const { trip: stored, mergeTrip } = useTrip();
  const entries = useEdits<Trip>(
    complete({ ...daysOf(context.days), ...stored, moneyLimit: stored.moneyLimit || context.moneyLimit }),
  );
  const [fault, showFault] = useFault();
  const [busy, run] = useBusy();
  /** The server already has the trip. */
  const isChange = context.entry === 'edit' || context.entry === 'again';
  return {
    trip: entries.row,
    /** The current trip, for code that began before the last entry. */
    tripNow: entries.rowNow,
    edit(values: Trip) {
      fault?.end();
      entries.edit(values);
    },
    /** Calls `change` with other days for the trip. A new trip also gets the money that is left in that period. */
    changeDays: (days: TripDays, change: (values: Trip) => unknown) =>
      run(async () => {
        if (isChange) return change(daysOf(days));
        const next = await onDays(days);
        if (!next) return;
        const { moneyLimit, trips } = next;
        change({ ...daysOf(days), moneyLimit, ...(trips !== context.trips && { tripReplace: null }) });
      }),
    isChange,
    /** Something is being looked up, so the user can't go on yet. */
    busy,
    run,
    fault,
    showFault,
    async goOn() {
      mergeTrip(entries.rowNow());
      await onNext();
    },
    leave: () => onBack(entries.isChanged),
  };
}
