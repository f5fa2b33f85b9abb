import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullDown } from '@/components/list/pullDown';
import { space } from '@/Themes/tokens';
import type { HomeState } from './home';

interface Props extends Pick<HomeState, 'sync'> {
  /** Shown while the home is pulled down. */
  title?: string;
  children: ReactNode;
}

/** A home that scrolls as a whole. Pulling it down starts a sync. */
export function HomeScroll({ sync, title = 'Đang tải dữ liệu...', children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      refreshControl={<PullDown refreshing={false} title={title} onRefresh={sync} />}
      showsVerticalScrollIndicator={false}
      // Room to scroll the last rows above what covers the lower edge.
      contentContainerStyle={{ paddingBottom: bottom + 3 * space.xxl }}
    >
      {children}
    </ScrollView>
  );
}
