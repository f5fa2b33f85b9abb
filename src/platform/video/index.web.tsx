import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './types';

export function Video({ ref, url, onLoad, onPlaying, onProgress, onEnd, onFail, style }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(
    ref,
    () => ({
      play: () => void video.current?.play().catch((error) => console.log(`video: ${error}`)),
      pause: () => video.current?.pause(),
      position: () => video.current?.currentTime ?? 0,
      seek: (seconds) => {
        if (video.current) video.current.currentTime = seconds;
      },
    }),
    [],
  );
  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/useMediaCaption: the server has none */}
      <video
        ref={video}
        src={url}
        playsInline
        onLoadedMetadata={({ currentTarget }) => onLoad(currentTarget.duration)}
        onPlay={() => onPlaying(true)}
        onPause={() => onPlaying(false)}
        onTimeUpdate={onProgress}
        onEnded={onEnd}
        onError={({ currentTarget }) => onFail(currentTarget.error?.message)}
        style={{ width: '100%', height: '100%', objectFit: 'contain' }}
      />
    </View>
  );
}
