import type { Routes } from '@/core/navigation/navigation';
import { routes as decor } from './decor/routes';
import { routes as deployedMaterial } from './deployment/routes';
import { routes as installedMaterial } from './installation/routes';
import { routes as materialManager } from './manager/routes';
import { routes as newMaterialOrder } from './newOrder/routes';
import { routes as materialOnProducts } from './onProducts/routes';
import { routes as materialOrders } from './orders/routes';
import { routes as materialWarehouse } from './warehouse/routes';

export const routes: Routes = {
  ...decor,
  ...deployedMaterial,
  ...installedMaterial,
  ...materialManager,
  ...newMaterialOrder,
  ...materialOnProducts,
  ...materialOrders,
  ...materialWarehouse,
};
