import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { alertWarning, confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { PhotoSource } from '@/photos/ownPhotos';
import { EvidencePhotos } from '../../parts/EvidencePhotos';
import { PhotoCards } from '../../parts/PhotoCards';
import { forgetPlanPhoto, newPlanPhotos, type PlanPhoto, sendPlanPhoto } from './planPhotos';
import type { ShownRow } from './rows';

interface Evidence {
  row: ShownRow;
  question: string;
  /** The note that is saved with new photos. By default they have none. */
  note?: { text: string; onChange: (text: string) => void };
}

function EvidenceSheet({ payload: { row, question, note } }: SheetProps<Evidence>) {
  const { height } = useWindowDimensions();
  const [text, setText] = useState(note?.text ?? '');
  const onChange = (next: string) => {
    note?.onChange(next);
    setText(next);
  };
  return (
    <View style={{ flexShrink: 1, height: height * 0.8 }}>
      <SheetTitle>Hình ảnh xác minh</SheetTitle>
      <EvidencePhotos
        shopId={row.shopId ?? 0}
        shopCode={row.shopCode}
        day={row.auditDate}
        reportId={row.reportId ?? 0}
        note={note && { text, onChange }}
        question={question}
      />
    </View>
  );
}

/** Opens the photos that prove the reasons given for a day. */
export const showEvidence = registerSheet('shiftEvidence', EvidenceSheet);

interface Kept {
  row: ShownRow;
  question: string;
  /** Called with the photos that are not sent yet, or undefined if there are none. */
  keep: (photos: PlanPhoto[] | undefined) => void;
}

function PlanPhotosSheet({ payload: { row, question, keep }, hold }: SheetProps<Kept>) {
  const { height } = useWindowDimensions();
  const [photos, setPhotos] = useState(row.entry.photos ?? []);
  /** The current photos, also for code that started before the last change. */
  const latest = useRef(photos);
  const put = (next: PlanPhoto[]) => {
    latest.current = next;
    setPhotos(next);
    const waiting = next.filter(({ dataUpload }) => !dataUpload);
    keep(waiting.length ? waiting : undefined);
  };
  const take = async (source: PhotoSource) => {
    const taken = await newPlanPhotos(source);
    put([...latest.current, ...taken]);
  };
  const remove = (photo: PlanPhoto) => {
    forgetPlanPhoto(photo);
    put(photos.filter(({ id }) => id !== photo.id));
  };
  const send = async () => {
    const waiting = photos.filter(({ dataUpload }) => !dataUpload);
    if (!waiting.length) return alertWarning('Vui lòng chọn hình ảnh để lưu!');
    if (!(await confirm('Thông báo', question))) return;
    hold(true);
    for (const photo of waiting) {
      const { isAccepted, text } = await sendPlanPhoto(row, photo);
      if (isAccepted) {
        put(latest.current.map((one) => (one === photo ? { ...one, dataUpload: 1 } : one)));
        ToastSuccess(text);
      } else ToastError(text);
    }
    hold(false);
  };
  return (
    <View style={{ flexShrink: 1, height: height * 0.8 }}>
      <SheetTitle>Upload Hình Ảnh</SheetTitle>
      <PhotoCards photos={photos} onTake={take} onRemove={remove} onSend={send} />
    </View>
  );
}

/** Opens photos that are sent one by one. */
export const showPlanPhotos = registerSheet('planPhotos', PlanPhotosSheet);
