import { type Ref, useLayoutEffect, useRef } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  TextInput,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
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
  // An error ends only the handler. Outside of a promise, React Native would also drop all waiting events.
  const press = async () => {
    // While the user types, a busy phone may deliver the last letter and the press together. React renders the letter in
    // a microtask, so a later one calls a handler that knows the letter. Other handlers run within the event, because
    // only then does React render their changes before the next touch. Browsers lack the function, and need no delay.
    if (TextInput.State.currentlyFocusedInput?.()) await undefined;
    await latest.current?.();
  };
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
