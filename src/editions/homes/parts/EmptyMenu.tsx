import { EmptyState } from '@/components/view/EmptyState';
import type { HomeState } from './home';

/** In place of the functions while the phone knows none; the home says itself that it is fetching some. */
export const EmptyMenu = ({ isSyncing, sync }: Pick<HomeState, 'isSyncing' | 'sync'>) =>
  isSyncing ? null : <EmptyState text="Chưa có chức năng nào" onRetry={sync} />;
