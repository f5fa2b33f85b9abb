import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  sellin: () => require('./SellIn').SellIn,
  confirmsellin: () => require('./ConfirmSellIn').ConfirmSellIn,
  sellinorders: () => require('./SellInOrderList').SellInOrderList,
  sellinconfirm: () => require('./ConfirmMain').ConfirmMain,
};
