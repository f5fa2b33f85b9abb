import { EmptyState } from '@/components/view/EmptyState';
import type { HomeState } from './home';

/** Shown instead of the functions if the phone has none. It is empty during a sync, which the home shows itself. */
export const EmptyMenu = ({ isSyncing, sync }: Pick<HomeState, 'isSyncing' | 'sync'>) =>
  isSyncing ? null : <EmptyState text="Chưa có chức năng nào" onRetry={sync} />;
