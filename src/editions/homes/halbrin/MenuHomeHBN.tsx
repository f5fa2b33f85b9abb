import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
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
import { useMenuPress } from '@/menus/useMenuPress';
import { scaleSize } from '@/Themes/sizes';
import { font, radius, space } from '@/Themes/tokens';
import { functionRule } from '../menuRules';
import { EmptyMenu } from '../parts/EmptyMenu';
import type { HomeState } from '../parts/home';
import { barPlace, barWidth } from './indicator';

/** A strip of functions with a bar that tells how much of it is in view. */
export function MenuHomeHBN({ navigation, menus, isSyncing, sync }: HomeState) {
  const { light } = useColors();
  const { press, browser } = useMenuPress(navigation, functionRule);
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.x));
  return (
    <View style={[styles.menu, { backgroundColor: light }]}>
      {!menus.length && <EmptyMenu isSyncing={isSyncing} sync={sync} />}
      <Animated.ScrollView
        horizontal
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {menus.map((row, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a function with tasks in several stores comes once for each
          <Tile key={`${row.id} ${index}`} row={row} onPress={() => press(row)} />
        ))}
      </Animated.ScrollView>
      <Indicator functions={menus.length} offset={offset} />
      {browser}
    </View>
  );
}

function Tile({ row, onPress }: { row: MenuItem; onPress: () => void }) {
  const { primary, white } = useColors();
  const { width } = useWindowDimensions();
  return (
    <Press onPress={onPress} style={[styles.tile, { width: width / 4 - 2 }]}>
      <View style={[styles.sign, { width: width / 5, height: width / 5, backgroundColor: primary }]}>
        <Icon name={row.iconName ?? ''} type={row.iconType} size={scaleSize(24)} color={white} />
      </View>
      <AppText style={styles.name}>{row.menuNameVN}</AppText>
    </Press>
  );
}

function Indicator({ functions, offset }: { functions: number; offset: SharedValue<number> }) {
  const { accent, surface } = useColors();
  const { width } = useWindowDimensions();
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: barPlace(offset.get(), functions, width) }] }));
  return (
    <View style={[styles.track, { backgroundColor: surface }]}>
      <Animated.View style={[styles.bar, { width: `${barWidth(functions)}%`, backgroundColor: accent }, moved]} />
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { marginTop: space.s },
  strip: { paddingHorizontal: space.xs },
  tile: { alignItems: 'center', gap: space.xs, paddingHorizontal: 2 },
  sign: { borderRadius: radius.l + 4, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font.small, textAlign: 'center' },
  track: { width: '15%', height: 6, borderRadius: 3, marginTop: space.s, alignSelf: 'center', overflow: 'hidden' },
  bar: { height: 6, borderRadius: 3 },
});
