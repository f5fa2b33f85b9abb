import { useEffect, useEffectEvent } from 'react';
import { TODAY } from '@/core/format/dates';
import { LocationEnabled } from '@/core/location/permission';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';
import { NativeCamera } from '@/photos/NativeCamera';
import { newPhoto } from '@/storage/photos/newPhoto';
import { getIdMaxOverview } from '@/storage/photos/photoReads';
import { UpdateLocationStoreList } from '@/storage/photos/photoWrites';
import { visitDate } from '@/storage/visitRows/visitDate';
import { usePosition } from '../list/usePosition';

type Store = Partial<ShopInfo>;

/** Returns a function that takes a new overview photo of a store. A store without a position gets that of the photo. */
export function useOverview(store: Store) {
  const dispatch = useAppDispatch();
  const { position, locate } = usePosition();
  const show = (shown: Store) => dispatch(AppCreateAction.SetShopPicture(shown));

  const begin = useEffectEvent(async () => {
    void locate();
    const place = await placeOfPhoto(store);
    if (place) await show({ ...store, ...place });
  });
  useEffect(() => void begin(), []);

  const shoot = async () => {
    const isPlaced = !!(store.latitude && store.longitude);
    const here = position ?? (isPlaced ? undefined : await locate());
    if (!here && !isPlaced) return;
    const photo = newPhoto({
      shop: store,
      day: visitDate(store),
      reportId: -1,
      photoType: '-1',
      timeAs: 'YYYYMMDDHHmmss',
    });
    const { latitude = 0, longitude = 0 } = here ?? {};
    await NativeCamera.cameraStart({ ...photo, latitude, longitude }, { ...store, callBackOverView: show });
  };
  return () => LocationEnabled(shoot);
}

/** Saves the position of today's overview photo as that of a store without a picture, and returns it. */
async function placeOfPhoto({ shopId, imageUrl }: Store) {
  if (imageUrl) return;
  const [photo] = await getIdMaxOverview(shopId, TODAY);
  const { photoPath, latitude, longitude } = photo ?? {};
  if (!photoPath || !latitude || !longitude) return;
  await UpdateLocationStoreList(latitude, longitude, shopId);
  return { latitude, longitude };
}
