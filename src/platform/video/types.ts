import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoControls {
  play: () => void;
  pause: () => void;
  /** Where it stands, in seconds. */
  position: () => number;
  seek: (seconds: number) => void;
}

export interface VideoProps {
  ref: Ref<VideoControls>;
  url: string;
  /** It can be played, and lasts so many seconds. */
  onLoad: (duration: number) => void;
  /** It began or stopped, whoever wanted that. */
  onPlaying: (isPlaying: boolean) => void;
  /** Comes several times a second. */
  onProgress: () => void;
  onEnd: () => void;
  onFail: (reason: unknown) => void;
  style?: StyleProp<ViewStyle>;
}
