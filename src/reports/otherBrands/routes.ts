import type { Routes } from '@/core/navigation/navigation';
import { routes as otherBrandCounts } from './counts/routes';
import { routes as otherBrandModels } from './models/routes';
import { routes as otherBrandProducts } from './products/routes';

export const routes: Routes = {
  ...otherBrandCounts,
  ...otherBrandModels,
  ...otherBrandProducts,
};
