import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  ManageNotify: () => require('./ManageNotify').ManageNotify,
  NotifyDetail: needing('id', () => require('./NotifyDetail').NotifyDetail),
};
