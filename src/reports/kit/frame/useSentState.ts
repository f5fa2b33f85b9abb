import { useEffect, useEffectEvent, useState } from 'react';
import { isAccepted, isAskedAgain, requests } from '@/storage/visits/reportState';
import type { ReportOf, ReportPlan } from './useVisitReport';

/**
 * Whether a report is sent, and the manager does not want it again. A plan with `isSent` decides that it is sent; any
 * other report is sent once the server has accepted it.
 */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: a send that has ended may change the result
  useEffect(() => void lookForRequest(), [stands]);
  useEffect(() => requests.add(() => void lookForRequest()), []);

  const isSent = saysItself ? plan.isSent : accepted;
  // Until the state is known, the report counts as sent, so that nothing can be entered.
  return { isSent: (isSent ?? true) && !isAsked, isLoading: isSent === undefined, look };
}
