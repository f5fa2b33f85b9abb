import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullDown } from '@/components/list/pullDown';
import { useColors } from '@/core/state/store';
import type { Palette } from '@/Themes/palettes';
import { space } from '@/Themes/tokens';
import type { HomeState } from './home';
import { SyncNote } from './SyncNote';

interface Props extends Pick<HomeState, 'isSyncing' | 'sync'> {
  bar: ReactNode;
  /** As the palette names it. */
  ground?: keyof Palette;
  children: ReactNode;
}

/** A home that scrolls as a whole; pulled down, it brings the phone up to date. */
export function ScrolledHome({ isSyncing, sync, bar, ground = 'light', children }: Props) {
  const colors = useColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { backgroundColor: colors[ground] }]}>
      {bar}
      <ScrollView
        refreshControl={<PullDown refreshing={false} title="Đang tải dữ liệu..." onRefresh={() => void sync()} />}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom + space.l }}
      >
        {children}
      </ScrollView>
      <SyncNote isSyncing={isSyncing} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
