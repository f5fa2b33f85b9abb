import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  Gallery: () => require('./GalleryScreen').GalleryScreen,
};
