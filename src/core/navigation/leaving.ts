import { usePreventRemove } from '@react-navigation/native';
import { confirm } from '../overlay/dialogs';
import type { Navigation } from './navigation';

/** Asks before what stands in a form is dropped. */
export const mayLeave = () => confirm('Chú ý', 'Thông tin chưa lưu sẽ mất.', 'Thoát', 'Nhập tiếp');

interface Guard {
  isFilled: boolean;
  /** It is on its way: what the server refuses is still to be seen here. */
  busy?: boolean;
}

/** Keeps a screen with a form until the user agrees to lose it. */
export function useGuard(navigation: Navigation, { isFilled, busy = false }: Guard) {
  usePreventRemove(isFilled || busy, async ({ data: { action } }) => {
    if (!busy && (await mayLeave())) navigation.dispatch(action);
  });
}
