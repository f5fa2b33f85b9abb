import type { Routes } from '@/core/navigation/navigation';
import { routes as storeConfirmation } from './confirmation/routes';
import { routes as storeFacts } from './facts/routes';
import { routes as storeForm } from './form/routes';
import { routes as storesInCharge } from './inCharge/routes';
import { routes as storeInformation } from './information/routes';
import { routes as storeLists } from './list/routes';
import { routes as storePage } from './page/routes';
import { routes as storeTasks } from './todo/routes';

export const routes: Routes = {
  ...storeConfirmation,
  ...storeFacts,
  ...storeForm,
  ...storesInCharge,
  ...storeInformation,
  ...storeLists,
  ...storePage,
  ...storeTasks,
};
