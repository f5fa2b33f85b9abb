import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  displaylumora: () => require('./DisplayLumoraReport').DisplayLumoraReport,
  posmlumora: () => require('./POSMLumoraReport').POSMLumoraReport,
  fsmbyshop: () => require('./staff/FSMByShopReport').FSMByShopReport,
  fsmbycontent: () => require('./training/FSMByContentReport').FSMByContentReport,
};
