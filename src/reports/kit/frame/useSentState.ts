import { useEffect, useEffectEvent, useState } from 'react';
import { isAccepted, isAskedAgain, requests } from '@/storage/visits/reportState';
import type { ReportOf, ReportPlan } from './useVisitReport';

/** Whether a report is sent: as it says itself, or else by its own acceptance. */
export function useSentState(plan: Pick<ReportPlan<never>, 'isSent' | 'reopen'>, of: ReportOf, isAtRest: boolean) {
  const saysItself = 'isSent' in plan;
  const [accepted, setAccepted] = useState<boolean>();
  const look = async () => {
    if (!saysItself) setAccepted(await isAccepted(of.visit));
  };

  const [isAsked, setAsked] = useState(false);
  const stands = isAtRest && plan.isSent === true;
  const lookForRequest = useEffectEvent(async () => {
    if (!saysItself) return look();
    const isNow = stands && (await isAskedAgain(of.visit));
    if (isNow) await plan.reopen?.(of);
    setAsked(isNow);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a report that comes to rest has a new answer
  useEffect(() => void lookForRequest(), [stands]);
  useEffect(() => requests.add(() => void lookForRequest()), []);

  const isSent = saysItself ? plan.isSent : accepted;
  // What is not known yet is closed.
  return { isSent: (isSent ?? true) && !isAsked, isLoading: isSent === undefined, look };
}
