import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  verifyselloutvolna: () => require('./VerifySellout').VerifySellout,
};
