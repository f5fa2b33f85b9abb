import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  posmdunmaro: () => require('./PosmDunmaro').PosmDunmaro,
};
