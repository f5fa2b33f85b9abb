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
  /** The statuses whose days are shown. */
  statuses: readonly Status[];
  /**
   * When all lists are loaded at once, the rows of a refused reply are used, too. The user is told of a failure only if
   * older rows stay.
   */
  isLenient?: boolean;
  tellFailure: (text: string) => unknown;
}

/** Loads the days that are or may be corrected, and changes their status. */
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
    // Of several requests for a status, only the latest counts.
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
    /** Loads the days of a range; undefined stands for the latest days. */
    show(next: Range | undefined) {
      // The days of one range do not stay under the title of another.
      if (next?.fromDate !== range.current?.fromDate) put({});
      range.current = next;
      return reload();
    },
    /** Asks the user, and sends the change. `done` runs once the day has left its old status. */
    change: ({ question, change }: Plan, done?: () => unknown) =>
      run(async () => {
        if (!(await confirm('Xác nhận', question, 'Đồng ý', 'Huỷ'))) return;
        const shown = range.current;
        const { isAccepted, isLost, text, reply } = await UpdateSuggestTimeSheet(change);
        if (isAccepted) await done?.();
        else ToastError(text);
        // Without a network nothing was sent. After a refusal the lists are loaded, because the day may have another
        // status by now.
        if (!isLost && !statusOf(reply)) return;
        const { [change.tabId]: left } = await reload([change.tabId, change.statusId]);
        if (isAccepted) return ToastSuccess(text);
        // The days of another month do not show what became of this day.
        if (!left || shown !== range.current) return;
        // The day has left the list, so what was entered for it is not needed any more.
        if (!left.some((day) => day.employeeId === change.employeeId && day.workDate === change.workDate))
          await done?.();
      }),
  };
}
