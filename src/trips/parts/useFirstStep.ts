import { useFault } from '@/components/form/fault';
import { useBusy } from '@/core/view/useBusy';
import { useEdits } from '@/core/view/useEdits';
import type { StepProps } from '../model/context';
import { daysOf, type TripDays } from '../model/days';
import { type Trip, useTrip } from '../model/trip';

const asItIs = (trip: Trip) => trip;

/**
 * The trip as the first step changes it. Its record takes that over when the step is complete; who leaves the step leaves
 * the record as it was. `complete` lays what a form begins with over what is missing.
 */
export function useFirstStep({ context, onDays, onNext, onBack }: StepProps, complete = asItIs) {
  const { trip: stored, mergeTrip } = useTrip();
  const entries = useEdits<Trip>(
    complete({ ...daysOf(context.days), ...stored, moneyLimit: stored.moneyLimit || context.moneyLimit }),
  );
  const [fault, showFault] = useFault();
  const [busy, run] = useBusy();
  /** The server has it already. */
  const isChange = context.entry === 'edit' || context.entry === 'again';
  return {
    trip: entries.row,
    /** The same at this moment, for what began before the last entry. */
    tripNow: entries.rowNow,
    edit(values: Trip) {
      fault?.end();
      entries.edit(values);
    },
    /** Lays other days over the trip with `change`. A new one has the money that is left then. */
    changeDays: (days: TripDays, change: (values: Trip) => unknown) =>
      run(async () => {
        if (isChange) return change(daysOf(days));
        const next = await onDays(days);
        if (!next) return;
        const { moneyLimit, trips } = next;
        change({ ...daysOf(days), moneyLimit, ...(trips !== context.trips && { tripReplace: null }) });
      }),
    isChange,
    /** Something is looked up: until then the step does not go on. */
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
