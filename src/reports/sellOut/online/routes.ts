import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  selloutlumora: () => require('./SellOutLumora').SellOutLumora,
  selloutlumoinput: needing('onLoad', () => require('./OnlineSaleEntry').OnlineSaleEntry),
};
