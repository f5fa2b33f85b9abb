import { useState } from 'react';
import { agrees, online, runChecks } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { alertError, alertWarning } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { locationEnabled } from '@/platform/location';
import { type BusinessTripRow, type TripAction, UploadBusiness } from '@/storage/trips/trips';
import { usePosition } from '@/stores/list/usePosition';
import type { TripActions } from '../model/actions';
import type { Entry, ListedTrips, TripContext } from '../model/context';
import { dayOf, monthsOf, type TripDays } from '../model/days';
import { tripOfRow } from '../model/editTrip';
import { useTripKind } from '../model/kinds';
import type { Trip } from '../model/trip';
import { chooseDays } from '../parts/chooseDays';
import { documentOf, type TripDocument } from '../settlement/documents';
import { type HomeEdition, tripSettings } from './rules';
import { askToConfirm, askToDelete } from './texts';
import { useReasons } from './useReasons';
import { useStatus } from './useStatus';
import { type TripSource, tripsAround, useTripLists } from './useTripLists';
import { useWizard } from './useWizard';

export type TripHomeState = ReturnType<typeof useTripHome>;

/** The lists of trips, what is done with a trip, and the steps in which one is planned. */
export function useTripHome(edition: HomeEdition) {
  const kind = useTripKind();
  const settings = tripSettings(useAppState((state) => state.kpiinfo.reportItem));
  const lists = useTripLists();
  const { status, hold } = useStatus(lists.own.trips);
  const reasons = useReasons();
  const [busy, run] = useBusy();
  const [isInBills, setInBills] = useState(false);
  const [document, setDocument] = useState<TripDocument>();
  const [lastDocument, setLastDocument] = useState<TripDocument>();
  const { position, locate } = usePosition(() => undefined);
  /** A trip also goes without: nobody is asked to turn the location on for it. */
  const findPhone = async () => {
    const isEnabled = await locationEnabled().catch(() => false);
    if (isEnabled) await locate();
  };
  const { own, period } = lists;
  const isInResults = period.source === 'results';

  /** The own trips; those of other months where a trip went that the list would not show. */
  const showTrips = ({ fromDate, toDate }: Partial<TripDays>) => {
    const days = lists.days.trips;
    const isInView = !fromDate || !toDate || (+fromDate <= +days.toDate && +toDate >= +days.fromDate);
    return lists.show({ source: 'trips', ...(isInView ? days : monthsOf(dayOf(fromDate), dayOf(toDate))) });
  };
  const wizard = useWizard(edition, (trip) => {
    hold(trip);
    return showTrips(trip);
  });

  const plan = (context: TripContext, trip: Trip = {}) => {
    wizard.start(context, trip);
    void findPhone();
  };

  const contextOf = (entry: Entry, days: TripDays, among: ListedTrips): TripContext => {
    const { listed, trips, head } = among;
    return { entry, days, listed, trips, head, moneyLimit: Number(head.remaining) || 0 };
  };

  const change = (entry: 'edit' | 'again', row: BusinessTripRow, values: Trip = {}) => {
    hold(row);
    plan(contextOf(entry, row, own), { ...tripOfRow(row, kind, own.head.remaining), ...values });
  };

  /** What holds for a new trip in its own months; nothing when it must not be planned, as the user is told. */
  const newContext = async (entry: Entry, days: TripDays, known: ListedTrips) => {
    const among = await tripsAround(days, known);
    const wish = { fromDate: days.fromDate, head: among.head, settings };
    const refusal = entry === 'new' ? edition.refusalOfNew(wish) : edition.refusalOfPlus?.(wish, isInResults);
    if (!refusal) return contextOf(entry, days, among);
    alertWarning(refusal);
  };

  /** Asks for the days first: most of what a trip brings depends on them. */
  const planNew = (entry: 'new' | 'plus') =>
    run(async () => {
      const lockOutMonth = entry === 'plus' && !isInResults && isOn(own.head.isLockOutMonth);
      const days = await chooseDays(undefined, { lockOutMonth });
      const context = days && (await newContext(entry, days, own));
      if (context) plan(context);
    });

  const changeDays = async (days: TripDays) => {
    const { running, move } = wizard;
    const context = running && (await newContext(running.context.entry, days, running.context));
    if (context) move(context);
    return context;
  };

  /** Decides on a trip of the list once the user has agreed. */
  const decide = (action: TripAction, row: BusinessTripRow, question: string) =>
    run(async () => {
      if (!(await runChecks([agrees('Chú ý', question, 'Có', 'Không'), online('toast')], undefined))) return;
      hold(row);
      const { isAccepted, isLost, text } = await UploadBusiness(action, row);
      if (isAccepted) {
        reasons.forget(row);
        ToastSuccess(text);
      } else if (isLost) ToastError(text);
      else return alertError(text);
      // After a lost answer the list tells what became of it.
      await showTrips(row);
    });

  /** The lists wait for it: it does not come over what was begun meanwhile. */
  const openDocument = (load: () => Promise<TripDocument>) => run(async () => setDocument(await load()));

  const actions: TripActions = {
    handlerEditTrips: (row) => change('edit', row),
    handlerReConfirmTrip: (row) => change('again', row, { tripReplace: undefined }),
    handlerDeleteTrip: (row) => decide('DELETE', row, askToDelete(row, edition)),
    handlerConfirmTrip: (row) => decide('APPROVED', row, askToConfirm(row, isInResults)),
    handlerUploadDocument: (row) => openDocument(() => documentOf(row)),
  };

  return {
    lists,
    status,
    showStatus: (next: string | undefined) => hold({ status: next }),
    wizard,
    position,
    busy,
    reasons,
    actions,
    hasResults: !!edition.refusalOfPlus,
    isInBills,
    document,
    openDocument,
    /** While the bills that it was opened from are in view. */
    lastDocument,
    closeDocument() {
      setDocument(undefined);
      setLastDocument(document);
    },
    changeDays,
    create: () => planNew('new'),
    plus: () => planNew('plus'),
    show(view: TripSource | 'bills') {
      setInBills(view === 'bills');
      setLastDocument(undefined);
      // Who has settled something finds it in the trips, too.
      if (view !== 'bills' && (isInBills || view !== period.source))
        void lists.show({ source: view, ...lists.days[view] });
    },
    chooseDays: () =>
      lists.choose(async ({ source, ...days }) => {
        const chosen = await chooseDays(days);
        return chosen && { source, ...chosen };
      }),
  };
}
