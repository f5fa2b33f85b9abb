import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  displaypricezeph: () => require('./DisplayPriceReportZeph').DisplayPriceReportZeph,
  displayvelmar: () => require('./DisplayVelmar').DisplayVelmar,
  displaypricetrk: () => require('./DisplayPriceTRK').DisplayPriceTRK,
};
