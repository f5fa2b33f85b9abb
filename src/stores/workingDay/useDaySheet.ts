import { useEffect, useEffectEvent, useState } from 'react';
import { runChecks } from '@/core/checks/checks';
import { confirmAndSend } from '@/core/checks/confirmAndSend';
import { useBusy } from '@/core/view/useBusy';
import type { Position } from '@/platform/location/types';
import { storeSettings } from '@/storage/visits/storeSettings';
import type { WorkingInfo } from '@/storage/visits/workingDay';
import { type DayCode, dayQuestions, sendMark } from './sendMark';
import { type DayNotes, lacksAttendance, lastCheckOut, sheetChecks } from './sheetChecks';
import { useAddress } from './useAddress';

export interface DaySheet {
  info: WorkingInfo;
  position: Position | undefined;
  /** Finds the position when there is none yet. */
  locate: () => Promise<Position | undefined>;
  notes: React.RefObject<DayNotes>;
}

export function useDaySheet(sheet: DaySheet, close: () => void) {
  const { info, notes } = sheet;
  const isOver = info.isStartAction && info.isEndAction;
  const [position, setPosition] = useState(sheet.position);
  const address = useAddress(isOver ? undefined : position);
  // Which reasons are asked for stays as it was at the opening: a field does not go while one types in it.
  const [asks, setAsks] = useState({ note: false, noteEarly: false });
  /** The server's until one is typed. */
  const reasons = (): DayNotes => ({ note: info.note, ...notes.current });
  const open = useEffectEvent(async () => {
    // What was typed before a day begins belongs to another, also when nobody hears that this one has begun.
    if (!info.isStartAction) notes.current = {};
    if (!position) void sheet.locate().then(setPosition);
    const note = !reasons().note && (await lacksAttendance(info));
    // Only the other reason needs the server, which may take its time.
    setAsks({ note, noteEarly: false });
    const { isEarly } = await lastCheckOut(info);
    setAsks({ note, noteEarly: isEarly && storeSettings(info.end).isNoteEarlyStop === 1 });
  });
  useEffect(() => void open(), []);

  const [busy, run] = useBusy();
  const mark = (code: DayCode) =>
    run(() =>
      confirmAndSend({
        mayGo: () => runChecks(sheetChecks, { code, info, position, address, notes: reasons() }),
        question: dayQuestions[code],
        network: false,
        async send() {
          if (!position || !(await sendMark({ shopCode: code, position, address, ...reasons() }))) return;
          notes.current = {};
          close();
        },
      }),
    );
  return { position, address, asks, busy, mark };
}
