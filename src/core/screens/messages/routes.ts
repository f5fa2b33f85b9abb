import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  ManageNotify: () => require('./ManageNotify').ManageNotify,
  NotifyDetail: () => require('./NotifyDetail').NotifyDetail,
};
