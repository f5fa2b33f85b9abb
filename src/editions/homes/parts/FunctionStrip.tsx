import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useMenuPress } from '@/menus/useMenuPress';
import { ColorRand } from '@/Themes/colors';
import { font, space } from '@/Themes/tokens';
import { EmptyMenu } from './EmptyMenu';
import type { HomeState } from './home';

interface Props extends HomeState {
  /** The index of the first disc's colour among the common ones. */
  firstColor?: number;
}

/** The functions in a strip of discs, three of them in view. */
export function FunctionStrip({ navigation, menus, isSyncing, sync, firstColor = 0 }: Props) {
  const { press, browser } = useMenuPress(navigation);
  if (!menus.length) return <EmptyMenu isSyncing={isSyncing} sync={sync} />;
  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
        {menus.map((row, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a function with tasks in several stores comes once for each
          <Tile key={`${row.id} ${index}`} row={row} color={ColorRand(firstColor + index)} onPress={() => press(row)} />
        ))}
      </ScrollView>
      {browser}
    </>
  );
}

function Tile({ row, color, onPress }: { row: MenuItem; color: string; onPress: () => void }) {
  const { width } = useWindowDimensions();
  return (
    <Press onPress={onPress} style={[styles.tile, { width: width / 3 }]}>
      <View style={[styles.disc, { backgroundColor: color }]}>
        <Icon name={row.iconName ?? ''} type={row.iconType} size={28} color="#fff" />
      </View>
      <AppText numberOfLines={2} style={styles.name}>
        {row.menuNameVN}
      </AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tile: { alignItems: 'center', gap: space.s, padding: space.s },
  disc: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font.small, textAlign: 'center' },
});
