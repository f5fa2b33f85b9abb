import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  HomeBusinessMenu: () => require('./home/HomeBusinessMenu').HomeBusinessMenu,
};
