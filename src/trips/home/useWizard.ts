import { useState } from 'react';
import { mayDrop } from '@/core/navigation/leaving';
import { alertWarning } from '@/core/overlay/dialogs';
import { useUnsaved } from '@/core/view/unsaved';
import type { TripContext } from '../model/context';
import { useTripKind } from '../model/kinds';
import { actionBackHeader, actionNextHeader, MODE, type Mode } from '../model/modes';
import { type Trip, useTrip } from '../model/trip';
import type { HomeEdition } from './rules';

type StepMode = typeof MODE.CREATE | typeof MODE.UPDATE | typeof MODE.COST | typeof MODE.RESULT;
interface Running {
  mode: StepMode;
  context: TripContext;
  /** The trip's record when the wizard opened. */
  first: Trip;
}

const isStep = (mode: Mode | undefined): mode is StepMode =>
  mode === MODE.CREATE || mode === MODE.UPDATE || mode === MODE.COST || mode === MODE.RESULT;

/**
 * Takes a trip through the steps of the wizard. `running` is undefined while the lists are shown. `onSent` is called
 * with a trip that the server has or may have.
 */
export function useWizard({ refusalOnward }: HomeEdition, onSent: (trip: Trip) => Promise<unknown>) {
  const kind = useTripKind();
  const { trip, setTrip } = useTrip();
  const [running, setRunning] = useState<Running>();
  useUnsaved(!!running);
  const show = (mode: Mode | undefined) => setRunning((now) => (now && isStep(mode) ? { ...now, mode } : undefined));

  const isChange = running?.context.entry === 'edit' || running?.context.entry === 'again';

  /** Supervisors may also change trips of past months. */
  const refusalOf = ({ days }: TripContext) => !(isChange && kind === 'glnSUP') && refusalOnward?.(days);

  return {
    running,
    start(context: TripContext, first: Trip) {
      setTrip(first);
      const mode = first.idTrip ? MODE.UPDATE : MODE.CREATE;
      setRunning({ mode, context: { ...context, priced: { trip: first, head: context.head } }, first });
    },
    /** Moves a new trip to other days, unless the user has left the wizard meanwhile. */
    move: (context: TripContext) =>
      setRunning((now) => (now && now === running ? { ...now, context: { ...now.context, ...context } } : now)),
    async next() {
      if (!running) return;
      const { mode, context } = running;
      const refusal = (mode === MODE.CREATE || mode === MODE.UPDATE) && refusalOf(context);
      if (refusal) return alertWarning(refusal);
      if (mode === MODE.RESULT) await onSent(trip);
      if (mode === MODE.COST) setRunning({ ...running, context: { ...context, priced: { trip, head: context.head } } });
      show(actionNextHeader(mode));
    },
    async back(hasEntries = false) {
      const previous = running && actionBackHeader(running.mode);
      const isLost = !isStep(previous) && (hasEntries || trip !== running?.first);
      if (isLost && !(await mayDrop())) return;
      if (!isStep(previous) && trip.unanswered) void onSent(trip.unanswered.trip);
      show(previous === MODE.CREATE && isChange ? MODE.UPDATE : previous);
    },
  };
}
