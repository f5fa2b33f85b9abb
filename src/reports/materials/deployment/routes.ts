import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  popbyshop: () => require('./POPByShop').POPByShop,
  deploypop: () => require('./DeployPOP').DeployPOP,
};
