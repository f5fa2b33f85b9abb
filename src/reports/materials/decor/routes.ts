import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  decorform: () => require('./DecorForm').DecorForm,
};
