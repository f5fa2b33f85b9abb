import { useBusy } from '@/core/view/useBusy';
import { isUnderway, ownReport, useUnderwayScreen, whileUnderway } from '@/storage/send/underway';

/**
 * `useBusy` for what goes on when its screen is left: whoever comes back meanwhile waits, and then sees what came of it.
 */
export function useSending(name: keyof typeof ownReport) {
  const report = { reportId: ownReport[name] };
  const isBusy = useUnderwayScreen(report);
  const [, start] = useBusy();
  const run = async (task: () => Promise<unknown>) => {
    if (!isUnderway(report)) await start(() => whileUnderway(report, task));
  };
  return [isBusy, run] as const;
}
