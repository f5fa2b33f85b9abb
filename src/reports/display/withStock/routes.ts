import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  displaystock: () => require('./DisplayAndStock').DisplayAndStock,
  displaystocknolwen: () => require('./DisplayAndStock').DisplayAndStockNolwen,
  displaycombinevolna: () => require('./DisplayAndStock').DisplayCombineVolna,
  displayvolna: () => require('./DisplayVolna').DisplayVolna,
};
