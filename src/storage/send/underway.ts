// Keeps track of the reports that are being sent. Nothing in them may change until the answer is processed.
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

/** Ids for things that are sent without being a report of the menu. */
const ownReport = { newStore: -1, evidence: -2, onlineSale: -3, profile: -4, leave: -5, decisions: -6, letter: -7 };

export const nameOf = ({ shopId, reportId, workDate }: ReportOfDay) => `${shopId}/${reportId}/${workDate}`;

const sends = new Map<string, number>();
const changes = listeners<void>();

function count(name: string, difference: number) {
  sends.set(name, (sends.get(name) ?? 0) + difference);
  changes.tell();
}

export const isUnderway = (report: ReportOfDay) => !!sends.get(nameOf(report));

/** Like `isUnderway`, as a hook: the component is rendered again on a change. */
export const useUnderway = (report: ReportOfDay) => useSyncExternalStore(changes.add, () => isUnderway(report));

/**
 * Like `useUnderway`, for a screen. One that was opened during the send shows data from before the answer, so it opens
 * anew afterwards.
 */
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
 * Like `useBusy`, for sends that belong to no report of the menu and go on after the screen is left. A user who comes
 * back early waits, and then sees the result.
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
