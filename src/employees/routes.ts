import type { Routes } from '@/core/navigation/navigation';
import { routes as leave } from './leave/routes';
import { routes as management } from './management/routes';
import { routes as profile } from './profile/routes';

export const routes: Routes = {
  ...leave,
  ...management,
  ...profile,
};
