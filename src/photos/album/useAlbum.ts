import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { textOf } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { sendPhotoFile } from '@/storage/send/photoFiles';
import { deletePhotosOfReport } from '../ownPhotos';
import { usePhotos } from '../usePhotos';
import { type AlbumOf, albumPhotos } from './albumPhotos';

export interface AlbumParams extends AlbumOf {
  titlePage?: string;
  /** Called when the user leaves the album. */
  callBackReport?: () => unknown;
  /** Called when the user leaves the album after deleting photos. */
  reloadView?: () => unknown;
}

/** The photos of an album, and what the user does with them. */
export function useAlbum(navigation: Navigation, params: AlbumParams) {
  const [photos] = usePhotos(albumPhotos, params);
  const [hasDeleted, setDeleted] = useState(false);

  const leave = useEffectEvent(() => {
    params.callBackReport?.();
    if (hasDeleted) params.reloadView?.();
  });
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);

  const remove = async (photo: PhotoInfo) => {
    if (await deletePhotosOfReport([photo])) setDeleted(true);
  };

  const unsent = photos?.filter(({ fileUpload }) => fileUpload !== 1) ?? [];
  /** Returns the error text for the user, or undefined if the server has the file. */
  const sendFile = async (photo: PhotoInfo) => {
    const { accepted, reply } = await sendPhotoFile(photo).outcome;
    if (!accepted) return textOf(reply) || 'Không đọc được hình trong máy';
  };
  const [busy, run] = useBusy();
  const send = () =>
    run(async () => {
      const faults = (await Promise.all(unsent.map(sendFile))).filter((fault) => fault !== undefined);
      if (faults.length) ToastError(faults[0], `Chưa gửi được ${faults.length} hình`);
      else ToastSuccess('Đã gửi hình ảnh');
    });
  return { photos, remove, hasUnsent: unsent.length > 0, send, busy };
}
