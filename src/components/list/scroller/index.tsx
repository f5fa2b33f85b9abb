import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useTakenHeight } from '@/core/overlay/StripFrame';
import { space } from '@/Themes/tokens';

/** The scroll view of a list. It keeps the focused field above the keyboard. */
export const Scroller = (props: ScrollViewProps) => (
  <KeyboardAwareScrollView bottomOffset={space.l + useTakenHeight()} disableScrollOnKeyboardHide {...props} />
);
