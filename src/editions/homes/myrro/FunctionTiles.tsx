/*
 * Draws menu rows as a scrolling list of tiles whose look follows the scroll position.
 * `FunctionTiles` writes the vertical offset into one shared value, and each `Tile` reads it in an
 * animated style of its own, so scrolling fades and shrinks tiles without a new React render.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { scaleSize } from '@/Themes/sizes';
import { radius, shadow, space } from '@/Themes/tokens';

interface Props {
  rows: MenuItem[];
  onPress: (row: MenuItem) => void;
  /**
   * Takes the place of the whole list when `rows` is empty.
   */
  empty: ReactElement;
}

/** The functions one below the other. Those that scroll out at the top shrink and fade. */
export function FunctionTiles({ rows, onPress, empty }: Props) {
  const scrolled = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.y));
  // Has to stay below the hooks: React needs the same hooks in the same order at each render, also
  // when an empty menu is filled later.
  if (!rows.length) return empty;
  return (
    <Animated.ScrollView
      onScroll={onScroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    >
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a function with tasks in several stores comes once for each
        <Tile key={`${row.id} ${index}`} row={row} index={index} scrolled={scrolled} onPress={() => onPress(row)} />
      ))}
    </Animated.ScrollView>
  );
}

interface TileProps {
  row: MenuItem;
  index: number;
  /**
   * Written by the list's scroll handler; a tile only reads it.
   */
  scrolled: SharedValue<number>;
  onPress: () => void;
}

/** Points of scrolling from one tile to the next. */
const step = 110;

function Tile({ row, index, scrolled, onPress }: TileProps) {
  const { primary, accent, light, white, dark } = useColors();
  // True for index 0 alone, which gets white on `primary`; the other tiles are dark on `light`.
  const isFirst = !index;
  const ground = { backgroundColor: isFirst ? primary : light };
  const color = isFirst ? white : dark;
  const leaving = useAnimatedStyle(() => {
    // Falls from 1 to 0 between `index` steps of scrolling and `end` steps more. For index 2, an
    // `end` of 0.5 runs from 220 to 275 points, and an `end` of 2 from 220 to 440. The clamp holds
    // 1 before the range and 0 after it, where the line would otherwise run on above 1 and below
    // 0.
    const part = (end: number) =>
      interpolate(scrolled.get(), [step * index, step * (index + end)], [1, 0], Extrapolation.CLAMP);
    // The fade is over after a quarter of the shrinking: 55 points into the 220, opacity is 0
    // while the scale is still 0.75.
    return { opacity: part(0.5), transform: [{ scale: part(2) }] };
  });
  return (
    <Animated.View style={leaving}>
      <Press onPress={onPress} style={styles.tile}>
        <View style={[styles.card, ground]}>
          <AppText numberOfLines={1} style={[styles.name, { color }]}>
            {row.menuNameVN}
          </AppText>
          <AppText numberOfLines={1} style={[styles.line, { color }]}>
            {row.menuName}
          </AppText>
        </View>
        <View style={[styles.sign, ground]}>
          <Icon name={row.iconName ?? ''} type={row.iconType} size={30} color={isFirst ? white : accent} />
        </View>
      </Press>
    </Animated.View>
  );
}

/**
 * Height of a tile and side of its square sign. The card adds it to its left padding, so that the
 * texts begin beside the sign lying over it.
 */
const size = 65;

/**
 * The card takes 70% of the 65 points, 45.5, at the bottom of the tile, so the sign stands out
 * 19.5 above it.
 */
const styles = StyleSheet.create({
  list: { paddingTop: 50, paddingBottom: 100 },
  tile: { height: size, justifyContent: 'flex-end', marginHorizontal: 15, marginBottom: 10 },
  card: {
    height: '70%',
    justifyContent: 'center',
    paddingLeft: size + space.m,
    paddingRight: space.s,
    borderRadius: radius.s,
    boxShadow: shadow.card,
  },
  name: { fontSize: 14, fontWeight: '700' },
  line: { fontSize: scaleSize(9), opacity: 0.7 },
  sign: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    boxShadow: shadow.card,
  },
});
