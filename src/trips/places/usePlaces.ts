/*
 * Puts the checks of an edition in front of the common first step. The state comes from
 * `useFirstStep`, whose `goOn` is wrapped here and reached only when `refusalOf` and
 * `checkInputData` find nothing.
 */
import { alertWarning } from '@/core/overlay/dialogs';
import type { StepProps } from '../model/context';
import { useFirstStep } from '../parts/useFirstStep';
import type { PlacesEdition } from './editions';
import { checkInputData, refusalOf } from './rules';

/** The state of the first step for a trip between provinces. `goOn` checks the trip first. */
export function usePlaces(edition: PlacesEdition, props: StepProps) {
  const { tripConfig } = props.context.head;
  const { moneyLimit } = props.context;
  // With `isLimitedAsNew`, the limit from the context overrides the one that the trip brings
  // along.
  const { tripNow, showFault, run, goOn, ...step } = useFirstStep(props, (trip) =>
    edition.isLimitedAsNew ? { ...trip, moneyLimit } : trip,
  );
  const { isChange } = step;
  return {
    ...step,
    goOn: () =>
      run(async () => {
        const trip = tripNow();
        // A refusal ends the attempt before missing entries are looked for, and marks no field.
        const refusal = refusalOf({ trip, edition, isChange, tripConfig });
        if (refusal) return alertWarning(refusal);
        const { text, field } = checkInputData(trip, edition);
        if (!text) return goOn();
        alertWarning(`Vui lòng nhập đầy đủ dữ liệu: ${text}`);
        showFault({ field });
      }),
  };
}
