import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useTakenHeight } from '@/core/overlay/StripFrame';
import { space } from '@/Themes/tokens';

/** What a list scrolls in. The phone's keyboard covers the lower rows: the field that is typed in moves above it. */
export const Scroller = (props: ScrollViewProps) => (
  <KeyboardAwareScrollView bottomOffset={space.l + useTakenHeight()} disableScrollOnKeyboardHide {...props} />
);
