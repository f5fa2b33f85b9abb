import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  BussinessTrip: () => require('./older/BussinessTrip').BussinessTrip,
  HomeBusinessMenu: () => require('./home/HomeBusinessMenu').HomeBusinessMenu,
};
