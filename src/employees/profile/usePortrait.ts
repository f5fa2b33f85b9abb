import { today } from '@/core/format/dates';
import { optionConfirm } from '@/core/overlay/dialogs';
import { addPhotos, type PhotoSource, removePhotos } from '@/photos/ownPhotos';
import { usePhotos } from '@/photos/usePhotos';
import { serverPath } from '@/storage/photos/address';
import { newPhoto } from '@/storage/photos/newPhoto';
import type { PhotoFilter } from '@/storage/photos/photoFilter';
import { photosOf } from '@/storage/photos/photoReads';
import { textIn } from './rules';
import type { Profile } from './useProfile';

/** The employee's picture. A new one is saved at once; while that has failed it waits. */
export function usePortrait({ record, run, save }: Profile) {
  const filter: PhotoFilter = { photoType: 'AVATAR', photoDate: today(), unsent: 'record' };
  const [waiting = []] = usePhotos(photosOf, filter);

  const send = async () => {
    const photos = await photosOf(filter);
    const photo = photos.at(-1);
    if (photo) await save({ photo: serverPath(photo.photoDate, photo.photoPath) }, photos);
  };
  const take = (source: PhotoSource) =>
    run(async () => {
      const shop = { shopId: Number(record.employeeId), shopCode: textIn(record.employeeCode) };
      const photo = newPhoto({ shop, day: null, reportId: 0, photoType: 'AVATAR' });
      const kept = await addPhotos(source, photo, { cameraType: 'front', quality: 0.9, selectionLimit: 1 });
      if (kept.length) await send();
    });
  return {
    photoPath: waiting.at(-1)?.photoPath ?? textIn(record.photo),
    isWaiting: waiting.length > 0,
    send: () => run(send),
    drop: () => run(() => removePhotos(waiting)),
    change: () =>
      optionConfirm(
        'Thay đổi hình ảnh',
        'Bạn có thể tự chụp hình chân dung bằng Máy ảnh hoặc Chọn ảnh từ thư viện ảnh',
        [
          { text: 'Hủy', style: 'cancel' },
          { text: 'Máy ảnh', action: () => take('camera') },
          { text: 'Thư viện', action: () => take('library') },
        ],
      ),
  };
}
