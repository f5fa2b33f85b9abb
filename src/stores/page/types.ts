import type { Navigation } from '@/core/navigation/navigation';
import type { ShopInfo } from '@/core/state/types';

/** What each tab of the store page receives. */
export interface StoreTab {
  navigation: Navigation;
  store: Partial<ShopInfo>;
  /** Shows the tasks. */
  onSelectedTab: () => void;
}
