import type { RefObject } from 'react';
import { hideSheet } from '@/components/sheets/sheets';
import { runChecks } from '@/core/checks/checks';
import { confirmAndSend } from '@/core/checks/confirmAndSend';
import { useBusy } from '@/core/view/useBusy';
import type { Position } from '@/platform/location/types';
import type { WorkingInfo } from '@/storage/visits/workingDay';
import { listChecks } from './listChecks';
import { askReason } from './ReasonSheet';
import { type DayCode, dayQuestions, inVietnam, sendMark } from './sendMark';
import { useAddress } from './useAddress';

export interface ListDay {
  info: WorkingInfo;
  position: Position | undefined;
  locate: () => unknown;
  /** Why the day ends without attendance, as typed so far. */
  reason: RefObject<string>;
}

/** The start and the end of the day as the store list offers them. */
export function useListDay({ info, position, locate, reason }: ListDay) {
  const address = useAddress(position);
  const [busy, run] = useBusy();

  const send = async (shopCode: DayCode) => {
    if (!position || !(await runChecks([inVietnam], undefined))) return;
    // A reason that was typed before the day starts belongs to another day. It is dropped even if no answer comes to
    // the start.
    if (shopCode === '1') reason.current = '';
    const accepted = await sendMark({ shopCode, position, address, note: reason.current || null });
    if (accepted) reason.current = '';
  };
  const leave = async (title: string) => {
    hideSheet('sheetStartStop');
    if (await askReason({ title, reason })) await run(() => send('Z'));
  };
  const mark = (code: DayCode) =>
    run(() =>
      confirmAndSend({
        mayGo: () =>
          runChecks(listChecks, { code, info, position, locate }, { askNote: (_, title) => void leave(title) }),
        question: dayQuestions[code],
        network: false,
        send: () => send(code),
      }),
    );
  return { address, busy, mark };
}
