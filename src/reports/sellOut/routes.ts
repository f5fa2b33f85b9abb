import type { Routes } from '@/core/navigation/navigation';
import { routes as sellOutEvidence } from './evidence/routes';
import { routes as invoices } from './invoices/routes';
import { routes as inStoreShare } from './monthlyShare/routes';
import { routes as onlineSale } from './online/routes';
import { routes as otherBrandSales } from './otherBrands/routes';
import { routes as sellOutPages } from './pages/routes';
import { routes as sellOut } from './sales/routes';

export const routes: Routes = {
  ...sellOutEvidence,
  ...invoices,
  ...inStoreShare,
  ...onlineSale,
  ...otherBrandSales,
  ...sellOutPages,
  ...sellOut,
};
