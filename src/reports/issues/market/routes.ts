import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  market: () => require('./Market').Market,
  marketcreate: () => require('./MarketCreate').MarketCreate,
};
