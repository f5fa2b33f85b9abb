import { useFault } from '@/components/form/fault';
import { useEdits } from '@/core/view/useEdits';
import type { StepProps } from '../model/context';
import { daysOf } from '../model/days';
import { type Trip, useTrip } from '../model/trip';

const asItIs = (trip: Trip) => trip;

/**
 * The trip as the first step changes it. Its record takes that over when the step is complete; who leaves the step leaves
 * the record as it was. `complete` lays what a form begins with over what is missing.
 */
export function useFirstStep({ context, onNext, onBack }: StepProps, complete = asItIs) {
  const { trip: stored, mergeTrip } = useTrip();
  const entries = useEdits<Trip>(
    complete({ ...daysOf(context.days), ...stored, moneyLimit: stored.moneyLimit || context.moneyLimit }),
  );
  const [fault, showFault] = useFault();
  return {
    trip: entries.row,
    /** The same at this moment, for what began before the last entry. */
    tripNow: entries.rowNow,
    edit(values: Trip) {
      fault?.end();
      entries.edit(values);
    },
    /** The server has it already. */
    isChange: context.entry === 'edit' || context.entry === 'again',
    fault,
    showFault,
    async goOn() {
      mergeTrip(entries.rowNow());
      await onNext();
    },
    leave: () => onBack(entries.isChanged),
  };
}
