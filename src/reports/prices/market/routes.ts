import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  marketprice: () => require('./MarketPriceReport').MarketPriceReport,
  pricecompetitor: () => require('./PriceComperitor').PriceComperitor,
};
