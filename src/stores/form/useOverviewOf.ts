/*
 * Takes the overview photo of a new store, sends it, and derives the picture and position of the
 * store from the last photo found. The position is sought as soon as the form opens, because
 * `shoot` needs it before the camera may start. The camera's callback sends the photo at once, and
 * the form calls `arrives` again before it sends the store.
 */
import { useEffect, useEffectEvent } from 'react';
import { CheckLocation, LocationEnabled } from '@/core/location/permission';
import { Message } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { NativeCamera } from '@/photos/NativeCamera';
import { usePhotos } from '@/photos/usePhotos';
import type { Position } from '@/platform/location/types';
import { checkPermission, openSettings, requestPermission } from '@/platform/permissions';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { sendPhotoFile } from '@/storage/send/photoFiles';
import { usePosition } from '../list/usePosition';
import type { NewStoreItem } from './record';

/** The overview photo of a new store. `idStore` links them, and the store gets the position of the photo. */
export function useOverviewOf({ idStore, shopCode }: Pick<NewStoreItem, 'idStore' | 'shopCode'>) {
  const [photos, read] = usePhotos(photosOf, { guid: idStore });
  const photo = photos?.at(-1);
  const { position, locate } = usePosition(askForLocation);
  const begin = useEffectEvent(() => void locate());
  useEffect(() => begin(), []);

  const take = async ({ latitude, longitude }: Position) => {
    const shop = { shopId: 0, shopCode };
    // `guid` must be the same `idStore` that the photos are read by, or the new photo would not be
    // found again.
    const own = { reportId: -1, photoType: '-1', guid: idStore, timeAs: 'YYYYMMDDHHmmss' } as const;
    await NativeCamera.cameraStart({ ...newPhoto({ shop, day: null, ...own }), latitude, longitude }, () => arrives());
  };
  /** Sends the newest photo and returns whether the server has it. */
  const arrives = async () => {
    // Reads again instead of using `photo`, which belongs to a render and may be older than the
    // picture just taken.
    const newest = (await read()).at(-1);
    return !!newest && (await sendPhotoFile(newest).outcome).accepted;
  };
  return {
    imageOverview: photo?.photoPath ?? null,
    latitude: photo?.latitude ?? 0,
    longitude: photo?.longitude ?? 0,
    arrives,
    shoot: () => {
      // Without a position no photo is taken: the user gets a notice, a new search starts, and the
      // button has to be pressed again.
      if (position) return CheckLocation(() => LocationEnabled(() => take(position)));
      ToastError('Thiết bị chưa lấy được toạ độ, Vui lòng thử lại sau ít phút');
      return locate();
    },
  };
}

const askForLocation = () =>
  Message(
    'Cài đặt vị trí',
    'Vui lòng kiểm tra cài đặt vị trí của thiết bị và thử lại sau',
    () => allowLocation().catch(() => ToastError('Không mở được phần cài đặt')),
    undefined,
    'Cài đặt',
    'Huỷ',
  );

async function allowLocation() {
  const state = await checkPermission('location');
  // After 'denied' the permission can still be asked for. In other states except 'granted' the
  // user is taken to the settings.
  if (state === 'denied') await requestPermission('location');
  else if (state !== 'granted') await openSettings('application');
}
