import { useFault } from '@/components/form/fault';
import { runChecks } from '@/core/checks/checks';
import { confirmAndSend } from '@/core/checks/confirmAndSend';
import { emit } from '@/core/events/events';
import { mayDrop } from '@/core/navigation/leaving';
import { ToastError } from '@/core/overlay/toasts';
import { told } from '@/core/request/told';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { useDraft } from '@/storage/drafts/useDraft';
import { Employee, type ResignRequest } from '@/storage/employee/Employee';
import { useSending } from '@/storage/send/underway';
import { mailDepartments } from '../../parts/resignationMail';
import { isPending, statusOf } from '../statuses';
import { type Decision, decided, decisionChecks, resignedBy } from './decisions';

type Decisions = Record<string, Decision>;

const load = () => Employee.getResignInfo('EmployeeConfirm');

/**
 * The resignations of the employees whom the user manages. Entered decisions are kept as a draft until they are
 * accepted, or until the user reloads the list.
 */
export function useDecisions() {
  const { employeeName, groupType } = useAppState((state) => state.userinfo);
  const draft = useDraft<Decisions>('CONFIRM_RESIGN');
  const [fault, showPlace] = useFault();
  const [isBusy, run] = useSending('decisions');
  const { data, isLoading, reload, change } = useLoaded(() => load().catch(told));

  const entered = (request: ResignRequest, decisions: Decisions | undefined): ResignRequest => {
    const decision = decisions?.[request.id];
    return decision && isPending(request) ? { ...request, ...decision } : request;
  };
  const requests = data?.map((request) => entered(request, draft.value));

  const send = async (request: ResignRequest) => {
    const row = entered(request, draft.now());
    await confirmAndSend({
      mayGo: () => runChecks(decisionChecks, row, { showPlace }),
      async send() {
        const next = decided(row, employeeName);
        const { isAccepted, isLost, isMailMissing, text } = await Employee.sendEmployeeResigns(next, {
          notifyNote: 'CONFIRM',
          group: groupType || 'SUP',
          userId: row.employeeId,
        });
        // After a lost answer the list tells whether the decision has arrived.
        const rows = isLost ? await load().catch(() => undefined) : undefined;
        if (rows) change(() => rows);
        const isTaken = isAccepted || !!rows?.some((one) => one.id === row.id && statusOf(one).id === next.confirm);
        if (!isTaken || isMailMissing) ToastError(text);
        if (!isTaken) return;
        change((rows) => rows.map((one) => (one.id === row.id ? next : one)));
        await draft.write({ [row.id]: undefined });
        if (next.confirm !== 1) return;
        emit('UPDATE_LIST_PROFILE', resignedBy(next));
        await mailDepartments(row.id);
      },
    });
  };
  return {
    /** Undefined until they are loaded. */
    requests,
    isLoading,
    isBusy,
    fault,
    edit({ id }: ResignRequest, changes: Decision) {
      // Another answer may need no note any more.
      fault?.end();
      void draft.write({ [id]: { ...draft.now()?.[id], ...changes } });
    },
    send: (request: ResignRequest) => run(() => send(request)),
    refresh: () =>
      run(async () => {
        const hasEntries = requests?.some((request, index) => request !== data?.[index]);
        if (hasEntries) {
          if (!(await mayDrop())) return;
          await draft.end();
        }
        await reload();
      }),
  };
}
