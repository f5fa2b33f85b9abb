import { online, runChecks } from '@/core/checks/checks';
import { mayDrop, useLeaving } from '@/core/navigation/leaving';
import type { Navigation } from '@/core/navigation/navigation';
import { noNetwork } from '@/core/network/network';
import { dataOf } from '@/core/request/dataOf';
import { holding } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { asksToSend } from '@/reports/kit/rules/usual';
import { ConfirmNewStore, GetListConfirmStore } from '@/storage/stores/storeRequests';
import { creatorsOf, type StoreConfirmEntry, withDecisions } from './entry';

type Entries = StoreConfirmEntry[];

const checks = [online('toast', noNetwork, 'Kết nối mạng'), asksToSend('Gửi dữ liệu', 'Có', 'Không')];

/** The stores that wait for the supervisor, with the decisions that are not sent yet. */
export function useConfirmation(navigation: Navigation) {
  const {
    data: entries,
    isLoading,
    reload,
    change,
  } = useLoaded(() => dataOf<Entries | undefined>(GetListConfirmStore));
  const [busy, run] = useBusy();
  const hasEntries = !!entries?.some(({ isConfirm }) => isConfirm);
  useLeaving({ navigation, hasEntries });
  const send = () =>
    run(async () => {
      if (!entries || !(await runChecks(checks, undefined))) return;
      const sent = ConfirmNewStore(entries, creatorsOf(entries), async (isAnswered) => {
        if (isAnswered) change((rows) => rows.filter(({ isConfirm }) => !isConfirm));
        await reload();
        if (!isAnswered) change((rows) => withDecisions(rows, entries));
      });
      await holding(sent);
    });
  return {
    entries,
    isLoading,
    busy,
    reload: async () => (!hasEntries || (await mayDrop())) && reload(),
    send,
    /** Sets a decision; the same decision again removes it. */
    decide: (entry: StoreConfirmEntry, decision: 1 | -1) => {
      const isConfirm = entry.isConfirm === decision ? 0 : decision;
      change((rows) => rows.map((row) => (row === entry ? { ...row, isConfirm } : row)));
    },
  };
}
