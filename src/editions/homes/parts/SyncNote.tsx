import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { LoadingProps } from '@/components/loading/LoadingDefault';
import { LoadingView } from '@/components/loading/LoadingView';
import { useColors } from '@/core/state/store';
import { radius, shadow, space } from '@/Themes/tokens';

interface Props extends Pick<LoadingProps, 'title' | 'isHome'> {
  isSyncing: boolean;
}

/** Shows above the page that a sync is running. The page does not move and can be used meanwhile. */
export function SyncNote({ isSyncing, ...look }: Props) {
  const { light } = useColors();
  const { bottom } = useSafeAreaInsets();
  if (!isSyncing) return null;
  return (
    <View style={[styles.note, { bottom: bottom + space.l, backgroundColor: light }]}>
      <LoadingView isLoading {...look} />
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    position: 'absolute',
    alignSelf: 'center',
    minWidth: 220,
    paddingHorizontal: space.l,
    borderRadius: radius.m,
    boxShadow: shadow.raised,
    pointerEvents: 'none',
  },
});
