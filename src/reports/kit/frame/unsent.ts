import type { Check } from '@/core/checks/checks';
import { ToastSuccess } from '@/core/overlay/toasts';
import { finishReport, type ReportVisit } from '@/storage/send/sendReport';
import { forgetEntries } from '@/storage/visits/reportState';

export interface Waiting {
  visit: ReportVisit;
  /** What the server does not have; nothing when the phone does not tell. */
  unsent?: readonly object[];
}

const tellAllSent = () => ToastSuccess('Đã gửi hết dữ liệu');

/** For a report that takes more after a send. `all` reads its entries, sent or not; `tellNone` says that there are none. */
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
