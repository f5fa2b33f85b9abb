/*
 * Draws the menu as a grid of four columns, each tile an icon above a name. A press goes from the
 * tile to `press` of `useMenuPress`, which gets the row and works by `functionRule`. An empty menu
 * gets a note that is handed `sync`.
 */
import { StyleSheet, View } from 'react-native';
import { COLOR } from '@/components/calendar/office';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useMenuPress } from '@/menus/useMenuPress';
import { scaleSize } from '@/Themes/sizes';
import { radius, space } from '@/Themes/tokens';
import { functionRule } from '../menuRules';
import { EmptyMenu } from '../parts/EmptyMenu';
import { FunctionGrid } from '../parts/FunctionGrid';
import type { HomeState } from '../parts/home';

export function MenuOffice({ navigation, menus, isSyncing, sync }: HomeState) {
  const { light } = useColors();
  // Called once for the whole menu, not in each tile, so there is a single `browser` element, and
  // it has to be rendered below.
  const { press, browser } = useMenuPress(navigation, functionRule);
  return (
    <View style={[styles.menu, { backgroundColor: light }]}>
      {!menus.length && <EmptyMenu isSyncing={isSyncing} sync={sync} />}
      <FunctionGrid
        rows={menus}
        columns={4}
        renderTile={(row, index) => <Tile row={row} index={index} onPress={() => press(row)} />}
      />
      {browser}
    </View>
  );
}

function Tile({ row, index, onPress }: { row: MenuItem; index: number; onPress: () => void }) {
  const { blacklight } = useColors();
  // The icon's colour is asked for by the tile's place, not by its row, so it belongs to the
  // position if the menu is reordered. A row without an icon name passes an empty string.
  return (
    <Press onPress={onPress} style={styles.tile}>
      <Icon name={row.iconName ?? ''} type={row.iconType} size={scaleSize(28)} color={COLOR.ColorRand(index)} />
      <AppText style={[styles.name, { color: blacklight }]}>{row.menuNameVN}</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  menu: { margin: space.s, paddingVertical: space.s, borderRadius: radius.l },
  tile: { alignItems: 'center', gap: space.xs, paddingVertical: space.m, paddingHorizontal: space.xs },
  name: { fontSize: 12, textAlign: 'center' },
});
