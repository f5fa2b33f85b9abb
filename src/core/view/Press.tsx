import { type Ref, useLayoutEffect, useRef } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewInstance, type ViewStyle } from 'react-native';
import { labelOf } from './label';

interface Props extends Omit<PressableProps, 'style' | 'onPress'> {
  ref?: Ref<ViewInstance>;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Anything that can be pressed, by default a button for screen readers. It is paler while it is pressed. */
export function Press({ style, disabled, onPress, 'aria-label': label, ...rest }: Props) {
  const latest = useRef(onPress);
  useLayoutEffect(() => {
    latest.current = disabled ? undefined : onPress;
  });
  // A busy phone delivers the last typed letter and the press together. React renders the letter in a microtask, so a
  // later one calls a handler that knows the letter. Inside of a promise, an error ends only the handler. Otherwise,
  // React Native would also drop all waiting events.
  const press = () => void Promise.resolve().then(() => latest.current?.());
  return (
    <Pressable
      role="button"
      aria-label={labelOf(label)}
      disabled={disabled}
      onPress={onPress && press}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
      {...rest}
    />
  );
}
