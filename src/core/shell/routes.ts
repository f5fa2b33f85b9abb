import type { Routes } from '../navigation/navigation';

/** Every feature's screens; a new feature adds its `routes` here. */
export const routes: Routes = {};

// The parts of the kit, for those who build with them.
if (__DEV__ || process.env.EXPO_PUBLIC_LAB) {
  routes.Gallery = () => require('@/components/gallery/GalleryScreen').GalleryScreen;
}
