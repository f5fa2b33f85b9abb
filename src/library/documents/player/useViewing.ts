import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { LogDataToServer } from '@/core/messages/requests';
import { plainAlert } from '@/core/overlay/dialogs';
import { throttling } from '@/core/request/timing';
import type { VideoControls } from '@/platform/video/types';
import type { DocumentItem } from '@/storage/library/documents';
import { isViewed, noteView, videoLog } from '../videos/views';
import { hasMoved, playedAt } from './progress';

export interface Viewing {
  item: DocumentItem;
  /** The id of this opening, which all its logs have. */
  guid: string;
}

/** One opening of a video, which counts as viewed once enough of it has been played. */
export function useViewing({ item, guid }: Viewing) {
  const video = useRef<VideoControls>(null);
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [duration, setDuration] = useState(0);
  const [seconds, setSeconds] = useState(0);
  const [isPlaying, setPlaying] = useState(false);
  const [hasViewed, setViewed] = useState(isViewed(item));

  const log = (event: 'VIDEO-START' | 'VIDEO-STOP', length: number) =>
    void LogDataToServer(videoLog, JSON.stringify({ ...item, guid, totalDuration: length.toFixed(1) }), event);
  const stop = useEffectEvent(() => log('VIDEO-STOP', duration));
  useEffect(() => () => stop(), []);

  const pause = () => video.current?.pause();

  const take = (now: number | undefined) => {
    if (now === undefined || !duration || !hasMoved(now, seconds, duration)) return;
    setSeconds(Math.min(now, duration));
    const played = playedAt(now, duration);
    const needed = Number(item.ConditionView) || 0;
    if (needed > 0 && !isViewed(item) && played >= needed) {
      noteView(item);
      setViewed(true);
    }
    if (played === 100) pause();
  };
  const look = useEffectEvent(() => take(video.current?.position()));
  const follow = useRef<() => void>(undefined);
  useEffect(() => {
    follow.current = throttling(() => look(), 500);
  }, []);

  return {
    video,
    state,
    duration,
    seconds,
    isPlaying,
    hasViewed,
    pause,
    play() {
      if (playedAt(seconds, duration) === 100) {
        video.current?.seek(0);
        setSeconds(0);
      }
      video.current?.play();
    },
    seek(to: number) {
      video.current?.seek(to);
      setSeconds(to);
    },
    /** The callbacks of the video. */
    events: {
      onLoad(length: number) {
        // An iPhone calls this also for a video that it could not load, but then without a length.
        if (state === 'ready' || !(length > 0)) return;
        setState('ready');
        setDuration(length);
        log('VIDEO-START', length);
      },
      onPlaying: setPlaying,
      onProgress: () => follow.current?.(),
      onEnd: () => take(duration),
      onFail(reason: unknown) {
        console.log(`video: ${reason}`);
        setState('failed');
        plainAlert('Lỗi truy xuất video');
      },
    },
  };
}
