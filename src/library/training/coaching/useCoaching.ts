import { isOn } from '@/core/format/read';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { COACHING, type CoachingCriterionRow, type CoachingEmployeeRow } from '@/storage/library/coaching';
import { useRawReport, useVisitedStore } from '@/storage/rawReports/useRawReport';
import { whileUnderway } from '@/storage/send/underway';
import { visitDate } from '@/storage/visitRows/visitDate';
import { forgetEntries } from '@/storage/visits/reportState';
import { evaluationsOf, isChosen } from './scores';

const isBegun = (employee: CoachingEmployeeRow) => !isOn(employee.isUploaded) && evaluationsOf(employee).some(isChosen);

/**
 * The employees of the store with their evaluations, which are saved for the day. Each employee's scores are sent
 * separately.
 */
export function useCoaching() {
  const { rows, error, edit, load } = useRawReport<CoachingEmployeeRow>({ again: true });
  const reportId = useAppState((state) => state.kpiinfo.id);
  const store = useVisitedStore();
  const report = { shopId: store.shopId, reportId, workDate: visitDate(store) };

  /** Changes the employee at the index. Codes don't tell employees apart, because some have none. */
  const change = (employeeIndex: number, make: (employee: CoachingEmployeeRow) => CoachingEmployeeRow) =>
    edit((all) => all.map((one, index) => (index === employeeIndex ? make(one) : one)));

  /** Returns whether the server has accepted the scores of the employee at the index. */
  const send = async (employeeIndex: number, criteria: CoachingCriterionRow[]) => {
    const { isAccepted, text } = await whileUnderway(report, () =>
      COACHING.UploadDataByEmployee(report.shopId, reportId, criteria),
    );
    if (!isAccepted) {
      ToastError(text);
      return false;
    }
    if (text) ToastSuccess(text, 'Thông báo', 'top');
    const code = rows?.[employeeIndex]?.EmployeeCode;
    const isSent = (one: CoachingEmployeeRow, index: number) =>
      index === employeeIndex || (!!code && one.EmployeeCode === code);
    edit((all) => all.map((one, index) => (isSent(one, index) ? { ...one, isUploaded: 1 } : one)));
    const waits = rows?.some((one, index) => !isSent(one, index) && isBegun(one));
    if (!waits) await forgetEntries(report);
    return true;
  };
  return { employees: rows, error, load, change, send };
}
