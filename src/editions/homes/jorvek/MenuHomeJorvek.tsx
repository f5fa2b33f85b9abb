import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useAppState, useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useMenuPress } from '@/menus/useMenuPress';
import { deviceWidth } from '@/Themes/sizes';
import { font, radius, space, touch } from '@/Themes/tokens';
import { functionRule } from '../menuRules';
import { EmptyMenu } from '../parts/EmptyMenu';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import type { HomeState } from '../parts/home';
import { useStoresToday } from '../parts/useStoresToday';
import { ShopOneMoreJorvek } from './ShopOneMoreJorvek';

/** The functions in a row above today's stores, or alone below one another: the server says which. */
export function MenuHomeJorvek({ navigation, menus, isSyncing, sync }: HomeState) {
  const { press, browser } = useMenuPress(navigation, functionRule);
  const isVertical = useAppState((state) => Number(state.userinfo.dropCategory) === 1);
  const shops = useStoresToday(menus);
  const tiles = menus.map((row, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a function with tasks in several stores comes once for each
    <Tile key={`${row.id} ${index}`} row={row} onPress={() => press(row)} />
  ));
  return (
    <>
      <FunctionsTitle />
      {!menus.length && <EmptyMenu isSyncing={isSyncing} sync={sync} />}
      {isVertical ? (
        <ScrollView contentContainerStyle={styles.list}>{tiles}</ScrollView>
      ) : (
        <View>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
            {tiles}
          </ScrollView>
        </View>
      )}
      {!isVertical && shops.length > 0 && (
        <>
          <StoresTitle count={shops.length} onPress={() => navigation.navigate('ShopList')} />
          <ShopOneMoreJorvek navigation={navigation} shops={shops} />
        </>
      )}
      {browser}
    </>
  );
}

function StoresTitle({ count, onPress }: { count: number; onPress: () => void }) {
  const { accent } = useColors();
  return (
    <View style={styles.stores}>
      <AppText role="heading" style={[styles.title, { color: accent }]}>
        Cửa hàng
      </AppText>
      <Press onPress={onPress} style={styles.all}>
        <Icon name="arrow-right" size={14} color={accent} />
        <AppText>{`Tất cả (${count})`}</AppText>
      </Press>
    </View>
  );
}

function Tile({ row, onPress }: { row: MenuItem; onPress: () => void }) {
  const { surface, primary, white, accent, greylight } = useColors();
  return (
    <Press onPress={onPress} style={[styles.tile, { backgroundColor: surface }]}>
      <View style={[styles.disc, { backgroundColor: primary }]}>
        <Icon name={row.iconName ?? ''} type={row.iconType} size={20} color={white} />
      </View>
      <View>
        <AppText style={[styles.name, { color: accent }]}>{row.menuNameVN}</AppText>
        {!!row.menuName && <AppText style={[styles.line, { color: greylight }]}>{row.menuName}</AppText>}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  strip: { gap: space.s, paddingHorizontal: space.l },
  list: { gap: space.s, paddingHorizontal: space.l, paddingBottom: space.xl },
  tile: {
    minWidth: deviceWidth * 0.4,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    padding: space.xs + 2,
    paddingRight: space.l,
    borderRadius: radius.round,
  },
  disc: { width: touch, height: touch, borderRadius: touch / 2, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 14, fontWeight: '700' },
  line: { fontSize: 12 },
  stores: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.l,
    paddingTop: space.s,
  },
  title: { fontSize: font.title, fontWeight: '700' },
  all: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
});
