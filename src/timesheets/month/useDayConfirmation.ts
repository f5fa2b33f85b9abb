import { useState } from 'react';
import { monthOf } from '@/components/calendar/monthChoice';
import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { checkNetwork } from '@/core/network/network';
import { plainAlert } from '@/core/overlay/dialogs';
import { statusOf, textOf } from '@/core/request/reply';
import { holding } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { useEvidenceOf } from '@/photos/evidence/useEvidence';
import { useEntryPhotos } from '@/photos/useEntryPhotos';
import { fileNameOf } from '@/storage/photos/address';
import { markRecordsSent } from '@/storage/photos/photoWrites';
import { photoEntry } from '@/storage/send/photoEntries';
import { PostFile } from '@/storage/send/photoFiles';
import { type DayConfirmation, TimeSheetAPI } from '../TimeSheetAPI';
import type { DayRecord } from './dayRecord';
import { type DayEntry, daysOf } from './monthRows';
import { requestRows } from './useMonthSheet';

const looksOf = ({ shift, ot, color }: DayEntry) => [shift, ot, color].join();

/** After a lost answer: loads the day again and returns it if it shows the confirmation. */
async function arrived(before: DayEntry, { shift, timeOT }: DayConfirmation): Promise<DayEntry | undefined> {
  const rows = await requestRows(monthOf(dayjs(before.workDate).toDate())).catch(() => []);
  const row = rows.find(({ employeeId }) => employeeId === before.employeeId);
  const now = daysOf(row).find(({ workDate }) => workDate === before.workDate);
  const isConfirmed = now?.shift === shift && Number(now.ot) === timeOT && looksOf(now) !== looksOf(before);
  return isConfirmed ? now : undefined;
}

export interface Confirming {
  /** The day as the month shows it. `day` has the data for its confirmation. */
  entry: DayEntry;
  day: DayRecord;
  /** Gets the confirmed day, if the server has returned it. */
  onConfirmed: (day: DayEntry | undefined) => void;
}

/** What a supervisor enters about a day, and how it is confirmed. */
export function useDayConfirmation({ entry, day, onConfirmed }: Confirming) {
  const [shift, setShift] = useState('');
  const [note, setNote] = useState('');
  const known = Number(day.ot) || null;
  const [timeOT, setTimeOT] = useState(known);
  const [isSending, run] = useBusy();
  const taken = useEntryPhotos({ photoType: 'PGTimeSheet', photoDesc: `${day.employeeId}_${day.workDate}` });
  const evidence = useEvidenceOf(taken);

  const confirm = async () => {
    if (!shift) return plainAlert('Bạn chưa chọn ca xác nhận');
    if (!note.trim()) return plainAlert('Bạn chưa nhập ghi chú');
    if (!(await checkNetwork())) return plainAlert('Không có kết nối mạng');
    const photos = await taken.all();
    const body = {
      workDate: day.workDate,
      employeeId: day.employeeId,
      shift,
      timeOT: timeOT ?? 0,
      note,
      photos: JSON.stringify(photos.map((photo) => ({ ...photoEntry(photo), photoName: fileNameOf(photo.photoPath) }))),
    };
    const check = await TimeSheetAPI.PostCheckTimeSheet(body);
    if (statusOf(check) === 500) return plainAlert(textOf(check));
    const { isAccepted, isLost, text, reply } = await TimeSheetAPI.PostConfirmDay(body);
    const now = isLost ? await arrived(entry, body) : listIn<DayEntry>(reply.data)?.[0];
    const isConfirmed = isAccepted || (isLost && !!now);
    if (isConfirmed) await markRecordsSent(photos);
    // The server may wait for these photos, whatever it has answered.
    void PostFile();
    if (!isConfirmed) return plainAlert(text);
    onConfirmed(now);
  };
  return {
    shift,
    setShift,
    note,
    setNote,
    timeOT,
    setTimeOT,
    /** Photos do not count, because they are kept. */
    hasEntries: !!shift || !!note || timeOT !== known,
    evidence,
    isSending,
    confirm: () => run(() => holding(confirm())),
  };
}
