import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  AlbumPhoto: () => require('./AlbumPhoto').AlbumPhoto,
};
