import type { Navigation } from '@/core/navigation/navigation';
import type { MenuItem } from '@/core/state/types';

/** What the page of a home shows. */
export interface HomeState {
  navigation: Navigation;
  menus: MenuItem[];
  isSyncing: boolean;
  sync: () => unknown;
}
