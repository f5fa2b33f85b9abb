import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  BussinessTrip: () => require('./older/BussinessTrip').BussinessTrip,
  ConfirmScheduleHome: () => require('./managers/ConfirmScheduleHome').ConfirmScheduleHome,
  HomeBusinessMenu: () => require('./home/HomeBusinessMenu').HomeBusinessMenu,
};
