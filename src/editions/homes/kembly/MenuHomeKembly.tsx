import { StyleSheet, View } from 'react-native';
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
import { useLetterScale } from '@/core/view/fitted';
import { Press } from '@/core/view/Press';
import { useMenuPress } from '@/menus/useMenuPress';
import { deviceWidth } from '@/Themes/sizes';
import { radius, space } from '@/Themes/tokens';
import { functionRule } from '../menuRules';
import { EmptyMenu } from '../parts/EmptyMenu';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import type { HomeState } from '../parts/home';
import { barsOf, columnsOf } from './columns';

/** The functions in columns of two tiles, which scroll sideways. */
export function MenuHomeKembly({ navigation, menus, isSyncing, sync }: HomeState) {
  const { press, browser } = useMenuPress(navigation, functionRule);
  const place = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => place.set(contentOffset.x / deviceWidth));
  const columns = columnsOf(menus);
  return (
    <View>
      <FunctionsTitle />
      {!menus.length && <EmptyMenu isSyncing={isSyncing} sync={sync} />}
      <Animated.ScrollView
        horizontal
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.columns}
      >
        {columns.map((rows, column) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a function with tasks in several stores comes once for each
          <View key={column}>
            {rows.map((row, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: see above
              <Tile key={at} row={row} onPress={() => press(row)} />
            ))}
          </View>
        ))}
      </Animated.ScrollView>
      <View style={styles.bars}>
        {Array.from({ length: barsOf(columns.length) }, (_, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the bars have no other key
          <Bar key={at} at={at} place={place} />
        ))}
      </View>
      {browser}
    </View>
  );
}

function Tile({ row, onPress }: { row: MenuItem; onPress: () => void }) {
  const { surface, accent, greylight } = useColors();
  // Both texts may have two lines.
  const height = Math.max(deviceWidth * 0.34, 54 + 68 * useLetterScale());
  return (
    <Press onPress={onPress} style={[styles.tile, { height, backgroundColor: surface }]}>
      <Icon name={row.iconName ?? ''} type={row.iconType} size={28} color={accent} />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.name}>
          {row.menuNameVN}
        </AppText>
        <AppText numberOfLines={2} style={[styles.line, { color: greylight }]}>
          {row.menuName}
        </AppText>
      </View>
    </Press>
  );
}

const size = 8;

/** The bar is long while its columns are in view. */
function Bar({ at, place }: { at: number; place: SharedValue<number> }) {
  const { accent } = useColors();
  const shape = useAnimatedStyle(() => {
    const near = 1 - Math.min(1, Math.abs(place.get() - at));
    return { width: size + near * (deviceWidth * 0.1 - size) };
  });
  return <Animated.View style={[styles.bar, { backgroundColor: accent }, shape]} />;
}

const styles = StyleSheet.create({
  columns: { paddingLeft: space.m },
  tile: {
    width: deviceWidth * 0.44,
    justifyContent: 'space-between',
    marginRight: 12,
    marginBottom: 10,
    padding: space.m,
    borderRadius: radius.l,
  },
  texts: { alignItems: 'flex-end' },
  name: { fontSize: 14, fontWeight: '700', textAlign: 'right' },
  line: { fontSize: 12, textAlign: 'right' },
  bars: { flexDirection: 'row', justifyContent: 'center', gap: space.xs, paddingBottom: space.s },
  bar: { height: size, borderRadius: size / 2 },
});
