import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { lackOf, type NewModel } from './newModel';

/** Returns whether the model is complete. If not, tells the user what is missing. */
export function isComplete(model: NewModel): boolean {
  const lack = lackOf(model);
  if (lack) ToastError(lack, 'Lỗi', 'top');
  return !lack;
}

/** Adds a complete model if the user agrees. Returns whether it was added. */
export async function saveNew(model: NewModel, add: (model: NewModel) => Promise<boolean | undefined>) {
  if (!isComplete(model)) return false;
  if (!(await confirm('Chú ý', 'Bạn có chắc chắn muốn lưu sản phẩm?', 'Ok', 'Huỷ'))) return false;
  if (!(await add(model))) return false;
  ToastSuccess('Đã lưu sản phẩm!', 'thông báo', 'top');
  return true;
}
