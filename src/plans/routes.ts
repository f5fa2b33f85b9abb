import type { Routes } from '@/core/navigation/navigation';
import { routes as approvals } from './approvals/routes';
import { routes as dates } from './dates/routes';
import { routes as months } from './months/routes';
import { routes as office } from './office/routes';
import { routes as schedule } from './schedule/routes';
import { routes as weeks } from './weeks/routes';

export const routes: Routes = {
  ...approvals,
  ...dates,
  ...months,
  ...office,
  ...schedule,
  ...weeks,
};
