import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullDown } from '@/components/list/pullDown';
import { space } from '@/Themes/tokens';
import type { HomeState } from './home';

interface Props extends Pick<HomeState, 'sync'> {
  /** Stands there while it is pulled down. */
  title?: string;
  children: ReactNode;
}

/** A home that moves as a whole; pulled down, it brings the phone up to date. */
export function HomeScroll({ sync, title = 'Đang tải dữ liệu...', children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      refreshControl={<PullDown refreshing={false} title={title} onRefresh={sync} />}
      showsVerticalScrollIndicator={false}
      // The last rows can be moved clear of what lies over the page.
      contentContainerStyle={{ paddingBottom: bottom + 3 * space.xxl }}
    >
      {children}
    </ScrollView>
  );
}
