import { checkNetwork } from '@/core/network/network';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import type { MenuItem, PhotoInfo } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import type { PickerOptions } from '@/platform/camera/types';
import { newPhoto, type PhotoTemplate } from '@/storage/photos/newPhoto';
import { photosWritten } from '@/storage/photos/photoChanges';
import { photosOf } from '@/storage/photos/photoReads';
import { byDialog, byToast, commonUpload } from '@/storage/send/sendReport';
import { UploadController } from '@/storage/send/UploadController';
import type { KeptImage } from '../NativeCamera';
import { addPhotos, type PhotoSource, removePhotos } from '../ownPhotos';
import { usePhotos } from '../usePhotos';

/** How the server's answer is told. */
const voices = { toast: byToast, dialog: byDialog };

interface Sending {
  /** Checks the photos and asks the user, tells what is wrong, and answers whether to send. */
  mayGo: (photos: PhotoInfo[]) => boolean | Promise<boolean>;
  tell: keyof typeof voices;
  /** The new text of the store's task; it keeps its own unless given. */
  taskAlter?: string;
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

  const [photos, load] = usePhotos(photosOf, { shopId, photoDate: workDate, reportId });

  const adding =
    (source: PhotoSource) =>
    async (photo: NewPhoto, onKept?: (images: KeptImage[]) => unknown, options?: PickerOptions) => {
      const images = await addPhotos(source, newPhoto({ shop, day: workDate, reportId, ...photo }), options);
      if (images.length) await onKept?.(images);
    };

  const [busy, run] = useBusy();
  const send = ({ mayGo, tell, taskAlter }: Sending) =>
    run(async () => {
      await photosWritten({ shopId, reportId, workDate });
      if (!(await mayGo(await load()))) return;
      const way = { ...commonUpload, told: voices[tell], task: taskAlter };
      await UploadController.DataPhoto({ ...visit, reportId }, way);
    });

  return {
    menu,
    visit,
    photos,
    load,
    take: adding('camera'),
    pick: adding('library'),
    remove: removePhotos,
    send,
    busy,
  };
}

/** How the reports end their checks that test the network and ask the user. */
export async function mayGoOnline(): Promise<boolean> {
  if (await checkNetwork()) {
    return confirm('Gửi báo cáo', 'Sau khi gửi báo cáo bạn không thể thay đổi dữ liệu', 'Có', 'Không');
  }
  ToastError('Không có kết nối mạng');
  return false;
}
