import { useEffect, useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './types';

let open: VideoProps | undefined;

/** The video that is open. */
export const fakeVideo = {
  seconds: 0,
  load: (duration: number) => open?.onLoad(duration),
  /** Plays the video up to this second. */
  reach(seconds: number) {
    fakeVideo.seconds = seconds;
    open?.onProgress();
  },
  end: () => open?.onEnd(),
  fail: () => open?.onFail('no video'),
};

export function Video(props: VideoProps) {
  useImperativeHandle(props.ref, () => ({
    play: () => props.onPlaying(true),
    pause: () => props.onPlaying(false),
    position: () => fakeVideo.seconds,
    seek: (seconds) => {
      fakeVideo.seconds = seconds;
    },
  }));
  useEffect(() => {
    open = props;
  });
  return <View testID="video" />;
}
