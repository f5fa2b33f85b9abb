import { MessageInfo } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { compose } from '@/photos/drawing/compose';
import { pictureOf } from '@/photos/drawing/picture';
import { saveToAlbum } from '@/photos/saveToAlbum';
import { device } from '@/platform/device';
import { Caption, type CaptionTexts } from './Caption';

const failed = {
  android: () => ToastError('Lỗi, Ứng dụng chưa được cấp quyền'),
  ios: () => MessageInfo('Lưu ảnh chấm công về thư viện không thành công'),
};

/** Copies an attendance photo with its caption into the gallery. If that fails, the mark stays valid. */
export async function exportMark(texts: CaptionTexts) {
  try {
    const picture = await pictureOf(texts.photo.photoPath);
    if (!picture) throw new Error('the photo cannot be read');
    const copy = await compose(picture, <Caption picture={picture} texts={texts} />, 1);
    if (device.os === 'android') ToastSuccess('Đang tiến hành...');
    if (await saveToAlbum(copy)) ToastSuccess('Lưu ảnh chấm công về thư viện thành công');
  } catch (error) {
    console.log(`gallery: ${error}`);
    failed[device.os]();
  }
}
