import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  createsellinbyshop: () => require('./CreateSellInByShop').CreateSellInByShop,
  itemproductssellin: needing('itemSave', () => require('./ItemProductsSellIn').ItemProductsSellIn),
  inventorybyshop: () => require('./InventoryByShop').InventoryByShop,
};
