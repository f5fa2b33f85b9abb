import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoControls {
  play: () => void;
  pause: () => void;
  /** The current position in seconds. */
  position: () => number;
  seek: (seconds: number) => void;
}

export interface VideoProps {
  ref: Ref<VideoControls>;
  url: string;
  /** Is called with the length in seconds when the video can be played. */
  onLoad: (duration: number) => void;
  /** Is called when the video starts or stops, for whatever reason. */
  onPlaying: (isPlaying: boolean) => void;
  /** Is called several times a second. */
  onProgress: () => void;
  onEnd: () => void;
  onFail: (reason: unknown) => void;
  style?: StyleProp<ViewStyle>;
}
