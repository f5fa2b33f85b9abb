import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  selloutlumoinput: needing('onLoad', () => require('./OnlineSaleEntry').OnlineSaleEntry),
};
