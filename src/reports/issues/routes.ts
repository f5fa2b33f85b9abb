import type { Routes } from '@/core/navigation/navigation';
import { routes as marketIssues } from './market/routes';
import { routes as storeIssues } from './ofStores/routes';
import { routes as issueStatus } from './status/routes';

export const routes: Routes = {
  ...marketIssues,
  ...storeIssues,
  ...issueStatus,
};
