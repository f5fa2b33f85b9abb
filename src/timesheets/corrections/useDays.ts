import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { listIn } from '@/core/format/read';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { useBusy } from '@/core/view/useBusy';
import type { Plan } from './changes';
import {
  getDataSuggestTimeSheet,
  type IssueDay,
  latestDays,
  type Range,
  type Status,
  UpdateSuggestTimeSheet,
} from './days';

/** The days by their status; a list that could not be loaded is missing. */
type Days = Partial<Record<Status, IssueDay[]>>;

interface Rules {
  /** Whose days the user sees. */
  statuses: readonly Status[];
  /** At a full load the rows of a refused list count too, and the user hears of a failure only where older ones stay. */
  isLenient?: boolean;
  tellFailure: (text: string) => unknown;
}

/** The days that are or may be corrected, and how one of them comes into another status. */
export function useDays({ statuses, isLenient = false, tellFailure }: Rules) {
  const [days, setDays] = useState<Days>({});
  const known = useRef(days);
  const put = (next: Days) => {
    known.current = next;
    setDays(next);
  };
  // The first load begins as the screen opens.
  const [loads, setLoads] = useState(1);
  const [isChanging, run] = useBusy();
  const range = useRef<Range>(undefined);
  const turns = useRef(new Map<Status, number>());
  const turn = useRef(0);

  const load = async (wanted: readonly Status[], isFull: boolean) => {
    const own = ++turn.current;
    for (const status of wanted) turns.current.set(status, own);
    const asked = range.current ?? latestDays();
    const replies = await Promise.all(wanted.map((status) => getDataSuggestTimeSheet(asked, status)));
    setLoads((count) => count - 1);
    // Each list is that of its latest request.
    const latest = wanted.flatMap((status, index) => {
      const reply = replies[index];
      return reply && turns.current.get(status) === own ? [{ status, reply }] : [];
    });
    const isSilent = isFull && isLenient;
    const loaded: Days = {};
    for (const { status, reply } of latest) {
      const isAnswered = statusOf(reply) === 200;
      const rows = isAnswered || isSilent ? listIn<IssueDay>(reply.data) : undefined;
      if (rows || isAnswered) loaded[status] = rows ?? [];
      if (!isAnswered && (!isSilent || (!rows && known.current[status]))) tellFailure(textOf(reply));
    }
    put({ ...known.current, ...loaded });
    return loaded;
  };
  const open = useEffectEvent(() => load(statuses, true));
  useEffect(() => void open(), []);

  const reload = (wanted = statuses) => {
    setLoads((count) => count + 1);
    return load(wanted, wanted === statuses);
  };
  return {
    days,
    isLoading: loads > 0,
    isChanging,
    reload: () => reload(),
    /** Without a range the latest days. */
    show(next: Range | undefined) {
      // The days of one range do not stay under the title of another.
      if (next?.fromDate !== range.current?.fromDate) put({});
      range.current = next;
      return reload();
    },
    /** Asks the user, and tells the server, as often as it is pressed; `done` runs once the day has moved on. */
    change: ({ question, change }: Plan, done?: () => unknown) =>
      run(async () => {
        if (!(await confirm('Xác nhận', question, 'Đồng ý', 'Huỷ'))) return;
        const shown = range.current;
        const { isAccepted, isLost, text, reply } = await UpdateSuggestTimeSheet(change);
        if (isAccepted) await done?.();
        else ToastError(text);
        // Without a network nothing has left. A refusal may be about a day that has moved on.
        if (!isLost && !statusOf(reply)) return;
        const { [change.tabId]: left } = await reload([change.tabId, change.statusId]);
        if (isAccepted) return ToastSuccess(text);
        // The days of another month tell nothing of this one.
        if (!left || shown !== range.current) return;
        // Its card is gone, with what was entered there.
        if (!left.some((day) => day.employeeId === change.employeeId && day.workDate === change.workDate))
          await done?.();
      }),
  };
}
