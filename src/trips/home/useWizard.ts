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
  /** The record with which it began. */
  first: Trip;
}

const isStep = (mode: Mode | undefined): mode is StepMode =>
  mode === MODE.CREATE || mode === MODE.UPDATE || mode === MODE.COST || mode === MODE.RESULT;

/** Leads through the steps of a trip; nothing runs while the lists are in view. `onSent` hears what may be on the server now. */
export function useWizard({ refusalOnward }: HomeEdition, onSent: (trip: Trip) => Promise<unknown>) {
  const kind = useTripKind();
  const { trip, setTrip } = useTrip();
  const [running, setRunning] = useState<Running>();
  useUnsaved(!!running);
  const show = (mode: Mode | undefined) => setRunning((now) => (now && isStep(mode) ? { ...now, mode } : undefined));

  const isChange = running?.context.entry === 'edit' || running?.context.entry === 'again';

  /** Supervisors have a form of their own, which lets them change what is over. */
  const refusalOf = ({ days }: TripContext) => !(isChange && kind === 'glnSUP') && refusalOnward?.(days);

  return {
    running,
    start(context: TripContext, first: Trip) {
      setTrip(first);
      const mode = first.idTrip ? MODE.UPDATE : MODE.CREATE;
      setRunning({ mode, context: { ...context, priced: { trip: first, head: context.head } }, first });
    },
    /** A new trip goes on other days, unless it was left meanwhile. */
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
