import type { Routes } from '@/core/navigation/navigation';
import { routes as photoAlbum } from './album/routes';
import { routes as photoCamera } from './camera/routes';
import { routes as photoLibrary } from './library/routes';
import { routes as qrCode } from './qr/routes';
import { routes as serverPhotos } from './serverPhotos/routes';
import { routes as photoSharing } from './sharing/routes';

export const routes: Routes = {
  ...photoAlbum,
  ...photoCamera,
  ...photoLibrary,
  ...qrCode,
  ...serverPhotos,
  ...photoSharing,
};
