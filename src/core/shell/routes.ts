import type { Routes } from '../navigation/navigation';

/** Every feature's screens; a new feature adds its `routes` here. */
export const routes: Routes = {};
