import { useState } from 'react';
import type { PhotoInfo } from '@/core/state/types';
import { uploadAllDataPhoto } from '@/storage/send/photoFiles';

const none = { ended: 0, total: 0 };

/** Sends the files of photos. The percentage counts refused files, too, and is undefined if no file is being sent. */
export function useFileProgress() {
  const [{ ended, total }, setState] = useState(none);
  const isBusy = ended < total;
  const send = (photos: PhotoInfo[]) => {
    setState((now) =>
      now.ended < now.total ? { ...now, total: now.total + photos.length } : { ended: 0, total: photos.length },
    );
    const end = () => setState((now) => ({ ...now, ended: now.ended + 1 }));
    void uploadAllDataPhoto(photos, end, end);
  };
  return [isBusy ? Math.round((100 * ended) / total) : undefined, send] as const;
}
