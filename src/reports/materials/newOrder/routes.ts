import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  poporderitem: needing('popMenu', () => require('./POPOrderItem').POPOrderItem),
};
