import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  displayqvz: () => require('./DisplayQVZ').DisplayQVZ,
};
