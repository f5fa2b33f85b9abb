import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { runChecks } from '@/core/checks/checks';
import { useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { alertError } from '@/core/overlay/dialogs';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useBusy } from '@/core/view/useBusy';
import { usePeriodData } from '@/core/view/usePeriodData';
import type { Id } from '@/storage/rawReports/rawReports';
import { GetDataConfirmBusiness, UploadConfirmBusiness } from '@/storage/trips/trips';
import { aroundThisMonth, type TripDays } from '../model/days';
import { sendChecks } from './checks';
import {
  type Confirmation,
  type ConfirmEmployee,
  confirmationsOf,
  type Decision,
  type Decisions,
  decided,
  everybody,
  isMarked,
  type TripConfirmRow,
  type Version,
} from './rows';

interface Loaded {
  confirmations: Confirmation[];
  employees: ConfirmEmployee[];
}

const load = async ({ fromDate, toDate }: TripDays): Promise<Loaded> => {
  const { rows, employees } = await GetDataConfirmBusiness<TripConfirmRow, ConfirmEmployee>(
    String(fromDate),
    String(toDate),
  );
  return { confirmations: confirmationsOf(rows), employees };
};

/**
 * The trips of the employees in a period. A decision is kept until it is sent, even if other trips are shown, sent or
 * loaded meanwhile.
 */
export function useConfirmations(navigation: Navigation) {
  const [initialPeriod] = useState<TripDays>(aroundThisMonth);
  const list = usePeriodData<TripDays, Loaded>({ load, initialPeriod, onError: alertError });
  const [employeeId, setEmployeeId] = useState<Id>(everybody);
  const [decisions, setDecisions] = useState<Record<string, Decisions>>({});
  const [fault, showPlace] = useFault();
  const [isSending, run] = useBusy();
  const hasEntries = Object.values(decisions).some(isMarked);
  useLeaving({ navigation, hasEntries });

  const all = (list.data?.confirmations ?? []).map(({ key, row }) => {
    const own = decisions[key] ?? {};
    return { key, row: decided(row, own), decisions: own };
  });
  const shown = employeeId === everybody ? all : all.filter(({ row }) => String(row.employeeId) === String(employeeId));

  const forget = (isSettled: (key: string) => boolean) =>
    setDecisions((known) => Object.fromEntries(Object.entries(known).filter(([key]) => !isSettled(key))));
  /** Puts accepted decisions into the list, so that it is right even if the next load fails. */
  const settle = (sent: readonly Confirmation[]) => {
    const settled = new Map(sent.map(({ key, row }) => [key, row]));
    forget((key) => settled.has(key));
    list.change(({ confirmations, employees }) => ({
      confirmations: confirmationsOf(confirmations.map(({ key, row }) => settled.get(key) ?? row)),
      employees,
    }));
  };
  /** Forgets decisions that arrived without an answer: the server no longer has their trips as they were. */
  const lookFor = async (sent: readonly Confirmation[]) => {
    const now = await load(list.period).catch(() => undefined);
    if (!now) return;
    const waiting = new Set(now.confirmations.map(({ key }) => key));
    forget((key) => !waiting.has(key) && sent.some((one) => one.key === key));
    list.change(() => now);
  };
  const send = async () => {
    Keyboard.dismiss();
    const marked = shown.filter((one) => isMarked(one.decisions));
    if (!marked.length || !(await runChecks(sendChecks, marked, { showPlace }))) return;
    const { isAccepted, isLost, text } = await UploadConfirmBusiness(
      marked.map(({ row }) => ({ ...row, pressConfirm: true })),
    );
    if (!isAccepted) {
      alertError(text);
      return isLost && lookFor(marked);
    }
    ToastSuccess(text);
    settle(marked);
    setEmployeeId(everybody);
    await list.show(list.period);
  };

  return {
    /** For `PeriodBody`. */
    list,
    shown,
    fault,
    isSending,
    employeeId,
    /** Shows the trips of one employee, or of everybody. */
    showEmployee: setEmployeeId,
    async showPeriod(period: TripDays) {
      setEmployeeId(everybody);
      await list.show(period);
    },
    decide(key: string, version: Version, decision: Decision) {
      // Only a rejection needs a reason.
      if (decision.ConfirmPlan !== 0) fault?.end();
      setDecisions((known) => ({ ...known, [key]: { ...known[key], [version]: decision } }));
    },
    send: () => run(send),
  };
}
