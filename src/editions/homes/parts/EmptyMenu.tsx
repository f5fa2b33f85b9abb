import { View } from 'react-native';
import { LoadingView } from '@/components/loading/LoadingView';
import { EmptyState } from '@/components/view/EmptyState';
import type { HomeState } from './home';

/** In place of the functions while the phone knows none. */
export const EmptyMenu = ({ isSyncing, sync }: Pick<HomeState, 'isSyncing' | 'sync'>) =>
  isSyncing ? (
    <View style={{ minHeight: 120 }}>
      <LoadingView isLoading title="Đang tải dữ liệu" />
    </View>
  ) : (
    <EmptyState text="Chưa có chức năng nào" onRetry={sync} />
  );
