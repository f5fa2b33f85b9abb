import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationProps {
  /** A JSON animation; those of ours lie in `files/`. */
  source: object;
  /** Plays again from the start whenever this changes. */
  loop?: boolean;
  /** Takes the place of the stand-in colour of our own files; the edition's colour unless given. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}
