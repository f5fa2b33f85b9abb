import { optionConfirm } from '@/core/overlay/dialogs';
import type { PhotoSource } from '@/photos/ownPhotos';
import { useEntryPhotos } from '@/photos/useEntryPhotos';
import { serverPath } from '@/storage/photos/address';
import { UploadFilePhoto } from '@/storage/send/photoFiles';
import { textIn } from './rules';
import type { Profile } from './useProfile';

/** Earlier builds gave each portrait its own guid and never marked it as sent. This guid leaves those portraits out. */
const own = { photoType: 'AVATAR', guid: 'PROFILE' };

/** The employee's photo. A new one is sent at once. If that fails, it waits until the user sends or drops it. */
export function usePortrait({ record, run, look, save }: Profile) {
  const shop = { shopId: Number(record.employeeId), shopCode: textIn(record.employeeCode) };
  const options = { cameraType: 'front', quality: 0.9, selectionLimit: 1 } as const;
  const { photos: waiting, add, all, drop } = useEntryPhotos(own, { shop, options });

  const send = async () => {
    const photos = await all();
    const photo = photos.at(-1);
    if (photo) await save({ photo: serverPath(photo.photoDate, photo.photoPath) }, photos);
  };
  const take = (source: PhotoSource) =>
    run(async () => {
      if (!(await add(source)).length) return;
      UploadFilePhoto();
      await send();
    });
  return {
    photoPath: waiting.at(-1)?.photoPath ?? textIn(record.photo),
    isWaiting: waiting.length > 0,
    send: () => run(send),
    // A photo that waits has been sent before, so the server may have it.
    drop: () => run(() => drop(look)),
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
