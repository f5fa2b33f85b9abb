import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  confirmstore: () => require('./ConfirmStore').ConfirmStore,
};
