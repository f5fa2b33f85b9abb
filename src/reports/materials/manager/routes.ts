import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  popmenu: () => require('./POPMenu').POPMenu,
  popwarehouse: needing('popMenu', () => require('./POPWarehouse').POPWarehouse),
  popwarningitem: needing('popMenu', () => require('./POPWarningItem').POPWarningItem),
  glnpop: () => require('./GLNPOP').GLNPOP,
};
