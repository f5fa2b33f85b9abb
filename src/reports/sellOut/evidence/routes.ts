import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  verifydatasellout: () => require('./VerifyDataSellout').VerifyDataSellout,
};
