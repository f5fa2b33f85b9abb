import { KeyboardAwareScrollView, type KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller';
import { useTakenHeight } from '@/core/overlay/StripFrame';
import { space } from '@/Themes/tokens';

/** What a form scrolls in: the field that is typed in stays above the keyboard, and above a message there. */
export function FormScroll({ bottomOffset = space.xl, ...props }: KeyboardAwareScrollViewProps) {
  const taken = useTakenHeight();
  return <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" bottomOffset={bottomOffset + taken} {...props} />;
}
