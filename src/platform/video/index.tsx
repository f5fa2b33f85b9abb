import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useImperativeHandle } from 'react';
import type { VideoProps } from './types';

/** A video without controls of its own, which waits for `play`. */
export function Video({ ref, url, onLoad, onPlaying, onProgress, onEnd, onFail, style }: VideoProps) {
  const player = useVideoPlayer(url, (created) => {
    created.timeUpdateEventInterval = 0.25;
  });
  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad(duration));
  useEventListener(player, 'playingChange', ({ isPlaying }) => onPlaying(isPlaying));
  useEventListener(player, 'timeUpdate', onProgress);
  useEventListener(player, 'playToEnd', onEnd);
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onFail(error?.message);
  });
  useImperativeHandle(
    ref,
    () => ({
      play: () => player.play(),
      pause: () => player.pause(),
      position: () => player.currentTime,
      seek: (seconds) => {
        player.currentTime = seconds;
      },
    }),
    [player],
  );
  return <VideoView player={player} nativeControls={false} contentFit="contain" style={style} />;
}
