import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { showFormNote } from '../../kit/notes/FormNote';

const shortest = 10;

/** The note of a brand's category, on a sheet that stays until it is long enough. */
export const openCategoryNote = (text: string | null | undefined, isOpen: boolean, write: (text: string) => void) =>
  showFormNote({
    text,
    isOpen,
    placeholder: 'Nhập ghi chú ở đây.',
    confirm: 'Lưu',
    onConfirm: (next) => {
      if (!next && !text) ToastError('Vui lòng nhập ghi chú.');
      else if (next && next.length < shortest) {
        ToastError(`Vui lòng nhập ghi chú ít nhất ${shortest} ký tự.`, 'Thông báo', 'top');
      } else {
        write(next);
        ToastSuccess('Đã lưu ghi chú!');
        return true;
      }
      return false;
    },
  });
