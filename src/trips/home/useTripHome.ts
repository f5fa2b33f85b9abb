import { useState } from 'react';
import { choosePeriod } from '@/components/period/PeriodSheet';
import { dayjs } from '@/core/format/dates';
import { isOn, recordIn } from '@/core/format/read';
import { alertWarning, confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { type BusinessTripRow, type TripAction, UploadBusiness } from '@/storage/trips/trips';
import type { TripActions } from '../model/actions';
import type { Entry, TripContext } from '../model/context';
import { dayOf, type TripDays } from '../model/days';
import { tripOfRow } from '../model/editTrip';
import { useTripKind } from '../model/kinds';
import { documentOf, type TripDocument } from '../settlement/documents';
import { refusalOfNew, refusalOfPlus, tripSettings } from './rules';
import { askToConfirm, askToDelete } from './texts';
import { useTripLists } from './useTripLists';
import { useWizard } from './useWizard';

export type TripHomeState = ReturnType<typeof useTripHome>;

const asText = (day: string | number) => dayOf(day).format('YYYY-MM-DD');
const asDay = (text: string) => dayjs(text).format('YYYYMMDD');

/** The lists of trips, what is done with a trip, and the steps in which one is planned. */
export function useTripHome() {
  const kind = useTripKind();
  const settings = tripSettings(useAppState((state) => state.kpiinfo.reportItem));
  const lists = useTripLists();
  const wizard = useWizard(() => lists.show({ ...lists.period, source: 'trips' }));
  const [busy, run] = useBusy();
  const [document, setDocument] = useState<TripDocument>();
  const { head, period } = lists;
  const isInResults = period.source === 'results';

  const contextOf = (entry: Entry, days: TripDays): TripContext => ({
    entry,
    days,
    head,
    moneyLimit: Number(head.remaining) || 0,
    isLockOutMonth: entry === 'plus' && !isInResults && isOn(head.isLockOutMonth),
    isCreateInMonth: entry === 'plus' || isOn(head.isCreateInMonth),
    dataPlan: [],
  });

  /** Asks for the days first: most of what a trip brings depends on them. */
  const begin = (entry: 'new' | 'plus', refusalOf: (fromDate: string) => string | undefined) =>
    run(async () => {
      const asked = await choosePeriod(undefined, { mayBeDay: true });
      if (!asked) return;
      const days = { fromDate: asDay(asked.fromDate), toDate: asDay(asked.toDate) };
      const refusal = refusalOf(days.fromDate);
      if (refusal) return alertWarning(refusal);
      const context = contextOf(entry, days);
      const isPlanned = kind === 'bellun' && isOn(recordIn(head.quotaData)?.isUsePlanSystem);
      const dataPlan = isPlanned ? await plannedStores(days) : [];
      wizard.start({ ...context, dataPlan });
    });

  /** Does something to a trip of the list once the user has agreed. */
  const change = (action: TripAction, row: BusinessTripRow, question: string) =>
    run(async () => {
      if (!(await confirm('Chú ý', question))) return;
      const { isAccepted, text } = await UploadBusiness(action, row);
      if (!isAccepted) return ToastError(text);
      ToastSuccess(text);
      await lists.show({ ...period, source: 'trips' });
    });

  const actions: TripActions = {
    handlerEditTrips: (row: BusinessTripRow) =>
      wizard.start(contextOf('edit', row), tripOfRow(row, kind, head.remaining)),
    handlerReConfirmTrip: (row: BusinessTripRow) =>
      wizard.start(contextOf('again', row), { ...tripOfRow(row, kind, head.remaining), tripReplace: undefined }),
    handlerDeleteTrip: (row: BusinessTripRow) => change('DELETE', row, askToDelete(row, kind)),
    handlerConfirmTrip: (row: BusinessTripRow) => change('APPROVED', row, askToConfirm(row, isInResults)),
    handlerUploadDocument: (row: BusinessTripRow) =>
      run(async () => {
        setDocument(await documentOf(row));
      }),
    handlerNote: (row: BusinessTripRow, confirmNote: string) =>
      lists.change((rows) => rows.map((one) => (one.idTrip === row.idTrip ? { ...one, confirmNote } : one))),
  };

  return {
    lists,
    wizard,
    busy,
    document,
    closeDocument: () => setDocument(undefined),
    openDocument: setDocument,
    create: () => begin('new', (fromDate) => refusalOfNew({ kind, fromDate, head, settings })),
    plus: () => begin('plus', (fromDate) => refusalOfPlus({ kind, fromDate }, isInResults)),
    async chooseDays() {
      await lists.choose(async ({ source, fromDate, toDate }) => {
        const chosen = await choosePeriod({ fromDate: asText(fromDate), toDate: asText(toDate) }, { mayBeDay: true });
        return chosen && { source, fromDate: asDay(chosen.fromDate), toDate: asDay(chosen.toDate) };
      });
    },
    actions,
  };
}

/** A trip can be planned without them. */
const plannedStores = ({ fromDate, toDate }: TripDays) =>
  WorkingPlanAPI.getStoreByDate({ fromDate: String(fromDate), toDate: String(toDate) }).catch((error: Error) => {
    ToastError(error.message);
    return [];
  });
