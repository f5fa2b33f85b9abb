// Which reports are on their way to the server: until the answer is dealt with, nothing of them may change.
import { use, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { OpenAnew } from '@/core/view/openAnew';
import { holding } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { listeners } from '@/platform/listeners';

/** A report of a store on a day (YYYYMMDD). */
export interface ReportOfDay {
  shopId?: number | null;
  reportId?: number | null;
  workDate?: number | null;
}

/** What travels without a report of its menu is one of these. */
const ownReport = { newStore: -1, evidence: -2, onlineSale: -3, profile: -4, leave: -5, decisions: -6, letter: -7 };

export const nameOf = ({ shopId, reportId, workDate }: ReportOfDay) => `${shopId}/${reportId}/${workDate}`;

const sends = new Map<string, number>();
const changes = listeners<void>();

function count(name: string, difference: number) {
  sends.set(name, (sends.get(name) ?? 0) + difference);
  changes.tell();
}

export const isUnderway = (report: ReportOfDay) => !!sends.get(nameOf(report));

/** The same for a view, which follows it. */
export const useUnderway = (report: ReportOfDay) => useSyncExternalStore(changes.add, () => isUnderway(report));

/** The same for a screen. Who left it, and came back, has it as it was before the answer: with that it opens anew. */
export function useUnderwayScreen(report: ReportOfDay): boolean {
  const isNow = useUnderway(report);
  const [cameEarly] = useState(isNow);
  const openAnew = useEffectEvent(use(OpenAnew));
  useEffect(() => {
    if (cameEarly && !isNow) openAnew();
  }, [cameEarly, isNow]);
  return isNow;
}

export function whileUnderway<Result>(report: ReportOfDay, send: () => Promise<Result>): Promise<Result> {
  const name = nameOf(report);
  count(name, 1);
  return holding(send()).finally(() => count(name, -1));
}

/**
 * `useBusy` for what has no report of its menu and goes on when its screen is left: whoever comes back meanwhile waits, and
 * then sees what came of it.
 */
export function useSending(name: keyof typeof ownReport, shopId?: number | null) {
  const report = { shopId, reportId: ownReport[name] };
  const isBusy = useUnderwayScreen(report);
  const [, start] = useBusy();
  const run = async (task: () => Promise<unknown>) => {
    if (!isUnderway(report)) await start(() => whileUnderway(report, task));
  };
  return [isBusy, run] as const;
}

export const UNDERWAY = 'Đang gửi báo cáo, vui lòng đợi';
