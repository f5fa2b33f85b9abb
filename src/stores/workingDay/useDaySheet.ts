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
  const locate = async () => {
    const found = await sheet.locate();
    if (found) setPosition(found);
  };
  // Which reasons are asked for is decided when the sheet opens, so that a field does not disappear while the user
  // types.
  const [asks, setAsks] = useState({ note: false, noteEarly: false });
  /** The reason that the server has, unless the user has typed one. */
  const reasons = (): DayNotes => ({ note: info.note, ...notes.current });
  const open = useEffectEvent(async () => {
    // A reason that was typed before the day starts belongs to another day. It is dropped even if no answer comes to
    // the start.
    if (!info.isStartAction) notes.current = {};
    if (!position) void locate();
    const note = !reasons().note && (await lacksAttendance(info));
    // This field is shown at once, because the other one has to wait for the server.
    setAsks({ note, noteEarly: false });
    const { isEarly } = await lastCheckOut(info);
    setAsks({ note, noteEarly: isEarly && storeSettings(info.end).isNoteEarlyStop === 1 });
  });
  useEffect(() => void open(), []);

  const [busy, run] = useBusy();
  const mark = (code: DayCode) => {
    // The checks tell the user to try again in a few seconds.
    if (!position) void locate();
    return run(() =>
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
  };
  return { position, address, asks, busy, mark };
}
