import { useState } from 'react';
import { mayDrop } from '@/core/navigation/leaving';
import { alertWarning } from '@/core/overlay/dialogs';
import type { TripContext } from '../model/context';
import { useTripKind } from '../model/kinds';
import { actionBackHeader, actionNextHeader, MODE, type Mode } from '../model/modes';
import { type Trip, useTrip } from '../model/trip';
import { refusalOnward } from './rules';

type StepMode = typeof MODE.CREATE | typeof MODE.UPDATE | typeof MODE.COST | typeof MODE.RESULT;
interface Running {
  mode: StepMode;
  context: TripContext;
  /** The record with which it began. */
  first: Trip;
}

const isStep = (mode: Mode | undefined): mode is StepMode =>
  mode === MODE.CREATE || mode === MODE.UPDATE || mode === MODE.COST || mode === MODE.RESULT;

/** Leads through the steps of a trip; nothing runs while the lists are in view. */
export function useWizard(onSent: () => Promise<unknown>) {
  const kind = useTripKind();
  const { trip, setTrip } = useTrip();
  const [running, setRunning] = useState<Running>();
  const show = (mode: Mode | undefined) => setRunning((now) => (now && isStep(mode) ? { ...now, mode } : undefined));

  const isChange = running?.context.entry === 'edit' || running?.context.entry === 'again';
  return {
    running,
    start(context: TripContext, first: Trip = {}) {
      setTrip(first);
      const mode = first.idTrip ? MODE.UPDATE : MODE.CREATE;
      setRunning({ mode, context: { ...context, priced: first }, first });
    },
    async next() {
      if (!running) return;
      const { mode, context } = running;
      const isFirst = mode === MODE.CREATE || mode === MODE.UPDATE;
      const refusal = isFirst && refusalOnward(kind, context.days.fromDate);
      if (refusal) return alertWarning(refusal);
      if (mode === MODE.RESULT) await onSent();
      if (mode === MODE.COST) setRunning({ ...running, context: { ...context, priced: trip } });
      show(actionNextHeader(mode));
    },
    async back(hasEntries = false) {
      const previous = running && actionBackHeader(running.mode);
      const isLost = !isStep(previous) && (hasEntries || trip !== running?.first);
      if (isLost && !(await mayDrop())) return;
      show(previous === MODE.CREATE && isChange ? MODE.UPDATE : previous);
    },
  };
}
