import { optionConfirm } from '@/core/overlay/dialogs';
import { addPhotos, type PhotoSource, removePhotos } from '@/photos/ownPhotos';
import { usePhotos } from '@/photos/usePhotos';
import { withoutNamed } from '@/storage/issues/namedPhotos';
import { serverPath } from '@/storage/photos/address';
import { newPhoto } from '@/storage/photos/newPhoto';
import type { PhotoFilter } from '@/storage/photos/photoFilter';
import { photosOf } from '@/storage/photos/photoReads';
import { UploadFilePhoto } from '@/storage/send/photoFiles';
import { textIn } from './rules';
import type { Profile } from './useProfile';

/** Portraits of earlier builds have guids of their own: they were saved, but never marked so. */
const own = { photoType: 'AVATAR', guid: 'PROFILE' };
const filter: PhotoFilter = { ...own, unsent: 'record' };

/** The employee's picture. A new one is saved at once; while that has failed it waits. */
export function usePortrait({ record, run, look, save }: Profile) {
  const [waiting = []] = usePhotos(photosOf, filter);

  const send = async () => {
    const photos = await photosOf(filter);
    const photo = photos.at(-1);
    if (photo) await save({ photo: serverPath(photo.photoDate, photo.photoPath) }, photos);
  };
  const take = (source: PhotoSource) =>
    run(async () => {
      const shop = { shopId: Number(record.employeeId), shopCode: textIn(record.employeeCode) };
      const photo = newPhoto({ shop, day: null, reportId: 0, ...own });
      const kept = await addPhotos(source, photo, { cameraType: 'front', quality: 0.9, selectionLimit: 1 });
      if (!kept.length) return;
      UploadFilePhoto();
      await send();
    });
  return {
    photoPath: waiting.at(-1)?.photoPath ?? textIn(record.photo),
    isWaiting: waiting.length > 0,
    send: () => run(send),
    // Whatever waits has been on its way.
    drop: () => run(async () => removePhotos(await withoutNamed(waiting, await look()))),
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
