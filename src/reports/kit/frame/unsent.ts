import type { Check } from '@/core/checks/checks';
import { ToastSuccess } from '@/core/overlay/toasts';
import { finishReport, type ReportVisit } from '@/storage/send/sendReport';
import { forgetEntries } from '@/storage/visits/reportState';

export interface Waiting {
  visit: ReportVisit;
  /** The entries that the server does not have yet. Undefined when they could not be read. */
  unsent?: readonly object[];
}

const tellAllSent = () => ToastSuccess('Đã gửi hết dữ liệu');

/**
 * A check for reports that accept entries after a send. It stops if there is nothing new to send. `all` reads every
 * entry, sent or not. `tellNone` tells the user that there are no entries at all.
 */
export const hasUnsent =
  (all: (visit: ReportVisit) => Promise<readonly object[]>, tellNone = tellAllSent): Check<Waiting> =>
  ({ unsent, visit }) => {
    if (!unsent) return { text: 'Lỗi dữ liệu trong máy', by: 'toast' };
    if (unsent.length) return;
    return {
      next: async () => {
        // What was entered since the last send has been deleted again.
        await forgetEntries(visit);
        if (!(await all(visit)).length) return tellNone();
        tellAllSent();
        await finishReport(visit);
      },
    };
  };
