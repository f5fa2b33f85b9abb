import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { DrawingCanvas } from '@/photos/drawing/DrawingCanvas';
import { keepDrawn } from '@/photos/drawing/keepCopy';
import type { Picture } from '@/photos/drawing/picture';
import { uuid } from '@/platform/uuid';
import { UpdatePhotosEditItem } from '@/storage/photos/photoWrites';

interface Props {
  itemPhoto: PhotoInfo;
  onClose: () => void;
}

/** Lets the user draw on a photo. The drawn picture replaces the photo. */
export function ImageReviewEdit({ itemPhoto, onClose }: Props) {
  const mark = async ({ uri }: Picture) => {
    const why = 'Sau khi lưu sẽ không thể điều chỉnh, Bạn có chắc chắn không ?';
    if (!(await confirm('Chú ý', why, 'Ok', 'Huỷ'))) return;
    const photoPath = await keepDrawn(uri);
    const kept = await UpdatePhotosEditItem({ id: itemPhoto.id, photoPath, guid: uuid() });
    if (!kept) return ToastError('Lỗi dữ liệu trong máy');
    onClose();
    ToastSuccess('Đã lưu chỉnh sửa');
  };
  return <DrawingCanvas photoPath={itemPhoto.photoPath} onClose={onClose} onSend={mark} />;
}
