import { useState } from 'react';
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
      setRunning({ context: { ...context, priced: first }, mode: first.idTrip ? MODE.UPDATE : MODE.CREATE });
    },
    async next() {
      if (!running) return;
      const { mode, context } = running;
      const isFirst = mode === MODE.CREATE || mode === MODE.UPDATE;
      const refusal = isFirst && refusalOnward(kind, context.days.fromDate);
      if (refusal) return alertWarning(refusal);
      if (mode === MODE.RESULT) await onSent();
      if (mode === MODE.COST) setRunning({ mode, context: { ...context, priced: trip } });
      show(actionNextHeader(mode));
    },
    back() {
      const previous = running && actionBackHeader(running.mode);
      show(previous === MODE.CREATE && isChange ? MODE.UPDATE : previous);
    },
  };
}
