import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { deletePhoto } from '@/storage/photos/photoWrites';
import { type AlbumOf, albumPhotos } from './albumPhotos';

export interface AlbumParams extends AlbumOf {
  titlePage?: string;
  /** The user leaves the album. */
  callBackReport?: () => unknown;
  /** The user leaves it after deleting photos. */
  reloadView?: () => unknown;
}

/** The photos of an album, read anew each time the user comes to it. */
export function useAlbum(navigation: Navigation, params: AlbumParams) {
  const [photos, setPhotos] = useState<PhotoInfo[]>();
  const [hasDeleted, setDeleted] = useState(false);

  const load = async () => setPhotos(await albumPhotos(params));
  const reload = useEffectEvent(() => void load());
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) reload();
  }, [isFocused]);

  const leave = useEffectEvent(() => {
    params.callBackReport?.();
    if (hasDeleted) params.reloadView?.();
  });
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation]);

  const remove = async (photo: PhotoInfo) => {
    if (await deletePhoto(photo)) setDeleted(true);
    else ToastError('Lỗi dữ liệu trong máy');
    await load();
  };
  return { photos, remove };
}
