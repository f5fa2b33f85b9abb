import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { useBackButton } from '../events/hooks';
import { confirm } from '../overlay/dialogs';
import { useUnsaved } from '../view/unsaved';
import { closeScreen, type Navigation } from './navigation';

/** Asks before entries are dropped that are kept nowhere else. */
export const mayDrop = () => confirm('Chú ý', 'Thông tin chưa lưu sẽ mất.', 'Thoát', 'Nhập tiếp');

interface Plan {
  navigation: Navigation;
  /** Something is entered that goes with the screen. */
  hasEntries: boolean;
  /** They are on their way: what comes of that is still to be seen here. */
  isBusy?: boolean;
  /** They lie in a draft, too, which ends when the user lets them go. */
  onDrop?: () => unknown;
}

/** A screen with entries is not left without a question, whichever way. Answers what closes it once they have arrived. */
export function useLeaving({ navigation, hasEntries, isBusy = false, onDrop }: Plan) {
  const hasArrived = useRef(false);
  useUnsaved(hasEntries && !onDrop);
  usePreventRemove(hasEntries || isBusy, async ({ data: { action } }) => {
    if (!hasArrived.current) {
      if (isBusy || !(await mayDrop())) return;
      onDrop?.();
    }
    navigation.dispatch(action);
  });
  return () => {
    hasArrived.current = true;
    closeScreen(navigation);
  };
}

/**
 * What stands in the place of a screen's content, such as a form, is left in place of the screen: by the back button,
 * and by a swipe from an iPhone's edge.
 */
export function useWayBack(isInside: boolean, leave: () => unknown) {
  const navigation = useNavigation();
  useBackButton(() => {
    const isAsked = isInside && navigation.isFocused();
    if (isAsked) leave();
    return isAsked;
  });
  usePreventRemove(isInside, ({ data: { action } }) => {
    // Only a swipe pops; whoever closes the screen means it.
    if (action.type === 'POP') leave();
    else navigation.dispatch(action);
  });
}
