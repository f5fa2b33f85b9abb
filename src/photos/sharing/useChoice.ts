import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { listIn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { clearPhotoReportZalo, getPhotoReportZalo, updatePhotoReportZalo } from '@/storage/photos/sharedPhotos';
import type { SharedPhoto } from './storeReports';

/** The saved photos with their choice, and after them the offered photos that are new. */
export function withOffered(kept: readonly SharedPhoto[], offered: readonly SharedPhoto[]): SharedPhoto[] {
  const known = new Set(kept.map(({ PhotoID }) => PhotoID));
  return [...kept, ...offered.filter(({ PhotoID }) => !known.has(PhotoID))];
}

/** Which photos of a store are shared with its message. The choice is saved on the phone until they are shared. */
export function useChoice(shopId: number, reportId: number, offered: readonly SharedPhoto[] = []) {
  const [photos, setPhotos] = useState<SharedPhoto[]>([]);
  // Taps may come faster than the screen is drawn.
  const latest = useRef(photos);
  const show = (next: SharedPhoto[]) => {
    latest.current = next;
    setPhotos(next);
    return next;
  };

  const load = async () => {
    const [row] = await getPhotoReportZalo(shopId, reportId);
    show(withOffered(listIn(row?.jsonPhoto) ?? [], offered));
  };
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  const choose = (isChosen: (photo: SharedPhoto) => boolean) => {
    const next = show(latest.current.map((photo) => ({ ...photo, isChoose: isChosen(photo) })));
    void updatePhotoReportZalo(shopId, reportId, next).then(({ err }) => err && ToastError('Lỗi dữ liệu trong máy'));
    return next;
  };
  return {
    photos,
    chosen: photos.filter(({ isChoose }) => isChoose),
    load,
    chooseAll: (all: boolean) => choose(() => all),
    /** Returns the photos with the new choice. */
    toggle: (id: unknown) => choose(({ PhotoID, isChoose = false }) => (PhotoID === id ? !isChoose : isChoose)),
    async clear() {
      await clearPhotoReportZalo(shopId, reportId);
      show([]);
    },
  };
}
