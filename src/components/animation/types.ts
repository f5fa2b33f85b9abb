import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationProps {
  /** An animation as JSON. Our own are in `files/`. */
  source: object;
  /** Repeats the animation. A change of this value starts it again. */
  loop?: boolean;
  /** Replaces the magenta of our own files. Default: the edition's colour. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}
