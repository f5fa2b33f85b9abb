import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { listIn } from '@/core/format/read';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { useBusy } from '@/core/view/useBusy';
import type { Plan } from './changes';
import {
  type DayChange,
  getDataSuggestTimeSheet,
  type IssueDay,
  latestDays,
  type Range,
  type Status,
  UpdateSuggestTimeSheet,
} from './days';

/** The days by their status; a list that could not be loaded is missing. */
export type Days = Partial<Record<Status, IssueDay[]>>;

export interface Rules {
  /** Whose days the user sees. */
  statuses: readonly Status[];
  /** At a full load the rows of a refused list count too, and the user hears of no failure. */
  isLenient?: boolean;
  tellFailure: (text: string) => unknown;
}

/** Whether the lists show a day in its new status. */
const isMade = ({ employeeId, workDate, statusId }: DayChange, days: Days) =>
  !!days[statusId]?.some((day) => day.employeeId === employeeId && day.workDate === workDate);

/** The days that are or may be corrected, and how one of them comes into another status. */
export function useDays({ statuses, isLenient = false, tellFailure }: Rules) {
  const [days, setDays] = useState<Days>({});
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
    const latest = wanted.flatMap((status, place) => {
      const reply = replies[place];
      return reply && turns.current.get(status) === own ? [{ status, reply }] : [];
    });
    const isSilent = isFull && isLenient;
    const rowsOf = (reply: object & { data?: unknown }) => {
      if (statusOf(reply) === 200) return listIn<IssueDay>(reply.data) ?? [];
      return isSilent ? listIn<IssueDay>(reply.data) : undefined;
    };
    const loaded: Days = Object.fromEntries(latest.map(({ status, reply }) => [status, rowsOf(reply)]));
    setDays((known) => ({ ...known, ...loaded }));
    for (const { reply } of latest) {
      if (statusOf(reply) !== 200 && !isSilent) tellFailure(textOf(reply));
    }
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
      range.current = next;
      return reload();
    },
    /** Asks the user, and tells the server; `done` runs when it has accepted. */
    change: ({ question, change }: Plan, done?: () => unknown) =>
      run(async () => {
        if (!(await confirm('Xác nhận', question, 'Đồng ý', 'Huỷ'))) return;
        const { isAccepted, isLost, text } = await UpdateSuggestTimeSheet(change);
        const lists = [change.tabId, change.statusId];
        if (isLost) {
          // The server may have it all the same: the lists tell.
          if (!isMade(change, await reload(lists))) return ToastError(text);
          await done?.();
          return ToastSuccess('Đã gửi dữ liệu lên hệ thống');
        }
        if (!isAccepted) return ToastError(text);
        await done?.();
        await reload(lists);
        ToastSuccess(text);
      }),
  };
}
