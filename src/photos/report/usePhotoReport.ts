import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { checkNetwork } from '@/core/network/network';
import { alertError, alertNotify, confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { useAppState } from '@/core/state/store';
import type { MenuItem, PhotoInfo } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import type { PickerOptions } from '@/platform/camera/types';
import { QueryStringSql } from '@/storage/database';
import { newPhoto, type PhotoTemplate } from '@/storage/photos/newPhoto';
import { GetPhotosByReportId } from '@/storage/photos/photoReads';
import { deletePhotoByList } from '@/storage/photos/photoWrites';
import { UploadFilePhoto } from '@/storage/send/photoFiles';
import { UploadController } from '@/storage/send/UploadController';
import { type KeptImage, NativeCamera } from '../NativeCamera';

/** How the server's answer is told. */
const voices = {
  toast: { accepted: (text: string) => ToastSuccess(text), refused: (text: string) => ToastError(text) },
  dialog: { accepted: alertNotify, refused: alertError },
};

interface Sending {
  /** Checks the photos and asks the user, tells what is wrong, and answers whether to send. */
  mayGo: (photos: PhotoInfo[]) => boolean | Promise<boolean>;
  tell: keyof typeof voices;
  /** The new text of the store's task; it keeps its own unless given. */
  taskAlter?: string;
  onSent?: () => void;
}

type NewPhoto = Pick<PhotoTemplate, 'photoType' | 'photoDesc' | 'guid'>;

/** The photos that a report has at the store of the visit; `report` is the current menu item unless given. */
export function usePhotoReport(report?: Partial<MenuItem>) {
  const kpiinfo = useAppState((state) => state.kpiinfo);
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const visit = useAppState((state) => state.workinfo);
  const menu = { ...kpiinfo, ...report };
  const { id: reportId } = menu;
  const { shopId, workDate } = visit;

  const [photos, setPhotos] = useState<PhotoInfo[]>();
  const reads = useRef(0);
  const load = async () => {
    const read = ++reads.current;
    const found = await GetPhotosByReportId(shopId, workDate, reportId);
    // An answer that was overtaken is old.
    if (read === reads.current) setPhotos(found);
    return found;
  };
  const reload = useEffectEvent(() => void load());
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) reload();
  }, [isFocused]);

  /** Ends when all photos are kept that are being taken: the next may begin before that. */
  const taking = useRef<Promise<unknown>>(undefined);
  const take = (photo: NewPhoto, onTaken?: (images: KeptImage[]) => unknown, options?: PickerOptions) => {
    const taken = NativeCamera.cameraStart(
      newPhoto({ shop, day: workDate, reportId, ...photo }),
      async ({ statusId, data }) => {
        await load();
        if (statusId === 200) await onTaken?.(data);
      },
      options,
    );
    taking.current = Promise.allSettled([taking.current, taken]);
    return taken;
  };

  const remove = async (chosen: PhotoInfo[]) => {
    const removed = await deletePhotoByList(chosen);
    if (!removed) ToastError('Lỗi dữ liệu trong máy');
    await load();
    return removed;
  };

  const [busy, run] = useBusy();
  const send = ({ mayGo, tell, taskAlter, onSent }: Sending) =>
    run(async () => {
      await taking.current;
      if (!(await mayGo(await load()))) return;
      const reply = await UploadController.DataPhoto({ ...visit, reportId });
      const accepted = statusOf(reply) === 200;
      voices[tell][accepted ? 'accepted' : 'refused'](textOf(reply));
      if (!accepted) return;
      onSent?.();
      await QueryStringSql(
        'UPDATE taskList SET taskDone = 1, taskAlter = IFNULL(?, taskAlter) WHERE shopId = ? AND reportId = ?',
        [taskAlter ?? null, shopId ?? null, reportId ?? null],
      );
      await load();
      // The files go on after this; each that arrives changes its mark.
      UploadFilePhoto(() => void load());
    });

  return { menu, visit, photos, load, take, remove, send, busy };
}

/** How the reports end their checks that test the network and ask the user. */
export async function mayGoOnline(): Promise<boolean> {
  if (await checkNetwork()) {
    return confirm('Gửi báo cáo', 'Sau khi gửi báo cáo bạn không thể thay đổi dữ liệu', 'Có', 'Không');
  }
  ToastError('Không có kết nối mạng');
  return false;
}
