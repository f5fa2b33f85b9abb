import type { Routes } from '@/core/navigation/navigation';
import { routes as messages } from './messages/routes';
import { routes as products } from './products/routes';
import { routes as settings } from './settings/routes';
import { routes as webPage } from './webPage/routes';

export const routes: Routes = {
  ...messages,
  ...products,
  ...settings,
  ...webPage,
};
