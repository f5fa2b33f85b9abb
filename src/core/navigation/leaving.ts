import { usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { confirm } from '../overlay/dialogs';
import { closeScreen, type Navigation } from './navigation';

/** Asks before entries are dropped that are kept nowhere else. */
export const mayDrop = () => confirm('Chú ý', 'Thông tin chưa lưu sẽ mất.', 'Thoát', 'Nhập tiếp');

interface Plan {
  navigation: Navigation;
  /** Something is entered that goes with the screen. */
  hasEntries: boolean;
  /** The user lets it go. */
  onDrop?: () => unknown;
}

/** A screen with entries is not left without a question, whichever way. Answers what closes it once they have arrived. */
export function useLeaving({ navigation, hasEntries, onDrop }: Plan) {
  const hasArrived = useRef(false);
  usePreventRemove(hasEntries, async ({ data: { action } }) => {
    if (!hasArrived.current) {
      if (!(await mayDrop())) return;
      onDrop?.();
    }
    navigation.dispatch(action);
  });
  return () => {
    hasArrived.current = true;
    closeScreen(navigation);
  };
}
