import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { useBackButton } from '../events/hooks';
import { confirm } from '../overlay/dialogs';
import { useUnsaved } from '../view/unsaved';
import { closeScreen, type Navigation } from './navigation';

/** Asks the user whether to discard unsaved entries. */
export const mayDrop = () => confirm('Chú ý', 'Thông tin chưa lưu sẽ mất.', 'Thoát', 'Nhập tiếp');

interface Plan {
  navigation: Navigation;
  /** There are entries that would be lost with the screen. */
  hasEntries: boolean;
  /** The entries are being sent, so the screen stays open to show the result. */
  isBusy?: boolean;
  /** For entries that are also saved in a draft: deletes it when the user discards them. */
  onDrop?: () => unknown;
}

/**
 * Asks before the user leaves a screen with entries, whichever way. Returns a function that closes the screen without
 * asking, for use after the entries were sent.
 */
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
 * For content that replaces that of a screen, such as a form: the back button and the swipe from an iPhone's edge call
 * `leave` instead of leaving the screen.
 */
export function useWayBack(isInside: boolean, leave: () => unknown) {
  const navigation = useNavigation();
  useBackButton(() => {
    const isAsked = isInside && navigation.isFocused();
    if (isAsked) leave();
    return isAsked;
  });
  usePreventRemove(isInside, ({ data: { action } }) => {
    // Only a swipe pops. Any other action is meant to close the screen.
    if (action.type === 'POP') leave();
    else navigation.dispatch(action);
  });
}
