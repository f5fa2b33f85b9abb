import type { Routes } from '@/core/navigation/navigation';
import { routes as home } from './home/routes';
import { routes as managers } from './managers/routes';
import { routes as sales } from './sales/routes';
import { routes as scores } from './scores/routes';
import { routes as statistics } from './statistics/routes';

export const routes: Routes = {
  ...home,
  ...managers,
  ...sales,
  ...scores,
  ...statistics,
};
