/*
 * Draws the menu rows as a grid of tiles, or a placeholder when there are none. A press on a tile
 * goes with its row to useMenuPress, which also supplies the browser element that is rendered
 * behind the grid in the tree. The position in the list decides the colours: the first tile stands
 * out, and the others share one look. A caller can replace these colours through look.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { useMenuPress } from '@/menus/useMenuPress';
import type { Palette } from '@/Themes/palettes';
import { font, radius, shadow, space } from '@/Themes/tokens';
import { EmptyMenu } from '../parts/EmptyMenu';
import { FunctionGrid } from '../parts/FunctionGrid';
import type { HomeState } from '../parts/home';

/** Colours, as the palette names them. */
interface Look {
  /**
   * The ground of the tiles after the first.
   */
  tile: keyof Palette;
  /** Letters on the first tile, which has the edition's colour. */
  first: keyof Palette;
}

interface Props extends HomeState {
  look?: Look;
}

const usual: Look = { tile: 'surface', first: 'white' };

/** The functions in two columns. */
export function MenuTovrin({ navigation, menus, isSyncing, sync, look = usual }: Props) {
  const { press, browser } = useMenuPress(navigation);
  // This return has to stay below useMenuPress: hooks must run in the same order in each render,
  // also when the menu goes from empty to filled after a sync.
  if (!menus.length) return <EmptyMenu isSyncing={isSyncing} sync={sync} />;
  return (
    <View style={styles.menu}>
      <FunctionGrid
        rows={menus}
        columns={2}
        gap={space.m}
        renderTile={(row, index) => <Tile row={row} isFirst={!index} look={look} onPress={() => press(row)} />}
      />
      {browser}
    </View>
  );
}

interface TileProps {
  row: MenuItem;
  isFirst: boolean;
  look: Look;
  onPress: () => void;
}

function Tile({ row, isFirst, look, onPress }: TileProps) {
  const colors = useColors();
  // With the usual look, index 0 gives the ground 'primary' and asks for 'white' letters; index 1
  // gives 'surface' and 'dark'. The ground is worked out first because readable needs it to settle
  // the ink.
  const ground = colors[isFirst ? 'primary' : look.tile];
  const ink = readable(colors[isFirst ? look.first : 'dark'], ground);
  return (
    <Press onPress={onPress} style={[styles.tile, { backgroundColor: ground }]}>
      <Icon name={row.iconName ?? ''} type={row.iconType} size={28} color={isFirst ? ink : colors.accent} />
      <View>
        <AppText style={[styles.name, { color: ink }]}>{row.menuNameVN}</AppText>
        {!!row.menuName && <AppText style={[styles.note, { color: ink }]}>{row.menuName}</AppText>}
      </View>
    </Press>
  );
}

/**
 * The free height of a tile goes between its two children, which puts the icon at the top and the
 * names at the bottom. Tiles with and without a second name thus keep their icons in line.
 */
const styles = StyleSheet.create({
  menu: { padding: space.s },
  tile: {
    flexGrow: 1,
    minHeight: 116,
    justifyContent: 'space-between',
    gap: space.s,
    padding: space.m,
    borderRadius: radius.l,
    boxShadow: shadow.card,
  },
  name: { fontWeight: '700', textAlign: 'right' },
  note: { fontSize: font.small, textAlign: 'right', opacity: 0.8 },
});
