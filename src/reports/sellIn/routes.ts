import type { Routes } from '@/core/navigation/navigation';
import { routes as sellInByStore } from './byStore/routes';
import { routes as sellIn } from './orders/routes';

export const routes: Routes = {
  ...sellInByStore,
  ...sellIn,
};
