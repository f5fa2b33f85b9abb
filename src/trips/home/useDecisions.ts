import { agrees, online, runChecks } from '@/core/checks/checks';
import { alertError } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { type BusinessTripRow, type TripAction, UploadBusiness } from '@/storage/trips/trips';
import { askToConfirm, askToDelete } from './texts';
import { useReasons } from './useReasons';
import type { ListPlan } from './useTripLists';

export type Decisions = ReturnType<typeof useDecisions>;

/** Deletes and confirms trips of the lists, with the reasons that the user gives. */
export function useDecisions({ edition, lists, run }: ListPlan) {
  const reasons = useReasons();

  const decide = (action: TripAction, row: BusinessTripRow, question: string) =>
    run(async () => {
      if (!(await runChecks([agrees('Chú ý', question, 'Có', 'Không'), online('toast')], undefined))) return;
      const confirmNote = reasons.of(row);
      const { isAccepted, isLost, text } = await UploadBusiness(action, {
        ...row.given,
        ...(confirmNote !== undefined && { confirmNote }),
      });
      if (isAccepted) {
        reasons.forget(row);
        ToastSuccess(text);
      } else if (isLost) ToastError(text);
      else return alertError(text);
      // If no answer came, the list shows what the server did.
      await lists.showTrip(row);
    });

  return {
    reasons,
    remove: (row: BusinessTripRow) => decide('DELETE', row, askToDelete(row, edition)),
    confirm: (row: BusinessTripRow) => decide('APPROVED', row, askToConfirm(row, lists.isInResults)),
  };
}
