import { useState } from 'react';
import { today } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { checkNetwork } from '@/core/network/network';
import { plainAlert } from '@/core/overlay/dialogs';
import { statusOf, textOf } from '@/core/request/reply';
import { holding } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { useEvidence } from '@/photos/evidence/useEvidence';
import { fileNameOf } from '@/storage/photos/address';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosWritten } from '@/storage/photos/photoChanges';
import type { PhotoFilter } from '@/storage/photos/photoFilter';
import { photosOf } from '@/storage/photos/photoReads';
import { markRecordsSent } from '@/storage/photos/photoWrites';
import { photoEntry } from '@/storage/send/photoEntries';
import { PostFile } from '@/storage/send/photoFiles';
import { TimeSheetAPI } from '../TimeSheetAPI';
import type { DayRecord } from './dayRecord';
import type { DayEntry } from './monthRows';

const photoType = 'PGTimeSheet';

/** What a supervisor enters about a day, and how it is confirmed; `onConfirmed` hears of the day as it is then. */
export function useDayConfirmation(day: DayRecord, onConfirmed: (day: DayEntry | undefined) => void) {
  const [shift, setShift] = useState('');
  const [note, setNote] = useState('');
  const known = Number(day.ot) || null;
  const [timeOT, setTimeOT] = useState(known);
  const [isSending, run] = useBusy();
  const photoDesc = `${day.employeeId}_${day.workDate}`;
  const filter: PhotoFilter = { photoType, photoDesc, unsent: 'record' };
  const evidence = useEvidence({
    filter,
    newPhoto: () => newPhoto({ shop: { shopId: 0, shopCode: '0' }, day: null, reportId: 0, photoType, photoDesc }),
  });

  const confirm = async () => {
    if (!shift) return plainAlert('Bạn chưa chọn ca xác nhận');
    if (!note.trim()) return plainAlert('Bạn chưa nhập ghi chú');
    if (!(await checkNetwork())) return plainAlert('Không có kết nối mạng');
    await photosWritten({ shopId: 0, reportId: 0, workDate: today() });
    const photos = await photosOf(filter);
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
    const reply = await TimeSheetAPI.PostConfirmDay(body);
    if (statusOf(reply) !== 200) return plainAlert(textOf(reply));
    await markRecordsSent(photos);
    void PostFile();
    onConfirmed(listIn<DayEntry>(reply.data)?.[0]);
  };
  return {
    shift,
    setShift,
    note,
    setNote,
    timeOT,
    setTimeOT,
    /** Photos are kept. */
    hasEntries: !!shift || !!note || timeOT !== known,
    evidence,
    isSending,
    confirm: () => run(() => holding(confirm())),
  };
}
