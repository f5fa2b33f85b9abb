import type { Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import { labelOf } from './label';

interface Props extends Omit<PressableProps, 'style' | 'onPress'> {
  ref?: Ref<View>;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Anything that can be pressed, by default a button for screen readers. It is paler while it is pressed. */
export const Press = ({ style, onPress, 'aria-label': label, ...rest }: Props) => (
  <Pressable
    role="button"
    aria-label={labelOf(label)}
    onPress={onPress && (() => void onPress())}
    style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    {...rest}
  />
);
