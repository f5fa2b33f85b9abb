import type { Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

interface Props extends Omit<PressableProps, 'style' | 'onPress'> {
  ref?: Ref<View>;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Whatever can be pressed: a button unless it says otherwise, paler under the finger. */
export const Press = ({ style, onPress, ...rest }: Props) => (
  <Pressable
    role="button"
    onPress={onPress && (() => void onPress())}
    style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    {...rest}
  />
);
