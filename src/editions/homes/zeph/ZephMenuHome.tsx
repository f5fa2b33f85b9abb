import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useMenuPress } from '@/menus/useMenuPress';
import { font, radius, space } from '@/Themes/tokens';
import { zephRule } from '../menuRules';
import { EmptyMenu } from '../parts/EmptyMenu';
import { FunctionGrid } from '../parts/FunctionGrid';
import type { HomeState } from '../parts/home';

/** The functions in three columns. */
export function ZephMenuHome({ navigation, menus, isSyncing, sync }: HomeState) {
  const { light } = useColors();
  const { bottom } = useSafeAreaInsets();
  const { press, browser } = useMenuPress(navigation, zephRule);
  return (
    <ScrollView
      style={{ backgroundColor: light }}
      contentContainerStyle={{ padding: space.xs, paddingBottom: bottom + space.l }}
    >
      {!menus.length && <EmptyMenu isSyncing={isSyncing} sync={sync} />}
      <FunctionGrid
        rows={menus}
        columns={3}
        gap={space.s}
        renderTile={(row) => <Tile row={row} onPress={() => press(row)} />}
      />
      {browser}
    </ScrollView>
  );
}

function Tile({ row, onPress }: { row: MenuItem; onPress: () => void }) {
  const { surface, accent } = useColors();
  return (
    <Press onPress={onPress} style={[styles.tile, { borderColor: surface }]}>
      <Icon name={row.iconName ?? ''} type={row.iconType} size={34} color={accent} />
      <AppText style={styles.name}>{row.menuNameVN}</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    minHeight: 112,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.xs,
    borderWidth: 2,
    borderRadius: radius.m,
  },
  name: { fontSize: font.small, textAlign: 'center' },
});
