import { isOn } from '@/core/format/read';
import { alertWarning } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { locationEnabled } from '@/platform/location';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { usePosition } from '@/stores/list/usePosition';
import type { Entry, ListedTrips, StepProps, TripContext } from '../model/context';
import type { TripDays } from '../model/days';
import { tripOfRow } from '../model/editTrip';
import { useTripKind } from '../model/kinds';
import type { Trip } from '../model/trip';
import { chooseDays } from '../parts/chooseDays';
import { tripSettings } from './rules';
import { type ListPlan, tripsAround, tripsBeside } from './useTripLists';
import { useWizard } from './useWizard';

export type Planning = ReturnType<typeof usePlanning>;

const contextOf = (entry: Entry, days: TripDays, among: ListedTrips): TripContext => {
  const { listed, trips, head } = among;
  return { entry, days, listed, trips, head, moneyLimit: Number(head.remaining) || 0 };
};

/** Opens the wizard for a new trip, if the edition allows it, or for a change of an existing one. */
export function usePlanning({ edition, lists, run }: ListPlan) {
  const kind = useTripKind();
  const settings = tripSettings(useAppState((state) => state.kpiinfo.reportItem));
  const { own, isInResults } = lists;
  const { running, start, move, next, back } = useWizard(edition, lists.showTrip);
  const { position, locate } = usePosition(() => undefined);
  /** A trip can be sent without a position, so the user isn't asked to turn the location on. */
  const findPhone = async () => {
    const isEnabled = await locationEnabled().catch(() => false);
    if (isEnabled) await locate();
  };

  const plan = (context: TripContext, trip: Trip = {}) => {
    start(context, trip);
    void findPhone();
  };

  const change = (entry: 'edit' | 'again', row: BusinessTripRow, values: Trip = {}) =>
    run(async () => {
      const among = await tripsBeside(row, own);
      plan(contextOf(entry, row, among), { ...tripOfRow(row, kind, among.head.remaining), ...values });
    });

  /** Returns the context of a new trip with the limits of its months, or tells the user why it isn't allowed. */
  const newContext = async (entry: Entry, days: TripDays, known: ListedTrips) => {
    const among = await tripsAround(days, known);
    const wish = { fromDate: days.fromDate, head: among.head, settings };
    const refusal = entry === 'new' ? edition.refusalOfNew(wish) : edition.refusalOfPlus?.(wish, isInResults);
    if (!refusal) return contextOf(entry, days, among);
    alertWarning(refusal);
  };

  /** Asks for the days first, because the limits and most costs depend on them. */
  const planNew = (entry: 'new' | 'plus') =>
    run(async () => {
      const lockOutMonth = entry === 'plus' && !isInResults && isOn(own.head.isLockOutMonth);
      const days = await chooseDays(undefined, { lockOutMonth });
      const context = days && (await newContext(entry, days, own));
      if (context) plan(context);
    });

  const step = running && {
    mode: running.mode,
    props: {
      context: { ...running.context, position },
      async onDays(days) {
        const context = await newContext(running.context.entry, days, running.context);
        if (context) move(context);
        return context;
      },
      onNext: next,
      onBack: back,
    } satisfies StepProps,
  };
  return {
    /** Undefined while the lists are shown. */
    step,
    create: () => planNew('new'),
    /** Adds a trip that was already made. */
    plus: () => planNew('plus'),
    edit: (row: BusinessTripRow) => change('edit', row),
    confirmAgain: (row: BusinessTripRow) => change('again', row, { tripReplace: undefined }),
  };
}
