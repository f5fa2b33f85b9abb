/*
 * Joins the routes of the price reports into one table; for a name given twice, the later spread
 * wins.
 */
import type { Routes } from '@/core/navigation/navigation';
import { routes as dealerPrices } from './dealers/routes';
import { routes as marketPrices } from './market/routes';
import { routes as promotionPrices } from './promoted/routes';
import { routes as promotions } from './promotions/routes';

export const routes: Routes = {
  ...dealerPrices,
  ...marketPrices,
  ...promotionPrices,
  ...promotions,
};
