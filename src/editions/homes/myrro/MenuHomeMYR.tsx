/*
 * Shows the functions or today's stores under one switcher. The menu is split by `isOfToday`: a
 * matching row only makes the second choice available, and the others become tiles. Both pages can
 * be mounted at once, and styles decide which of them is seen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { emit } from '@/core/events/events';
import { useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { useMenuPress } from '@/menus/useMenuPress';
import { ScreenShops } from '@/stores/list/ScreenShops';
import { SHOP_RELOAD_EVENT } from '@/stores/list/useDay';
import { functionRule } from '../menuRules';
import { EmptyMenu } from '../parts/EmptyMenu';
import type { HomeState } from '../parts/home';
import { FunctionTiles } from './FunctionTiles';
import { Switcher, switcherHeight } from './Switcher';

/** This row of the menu opens nothing. If it is there, the home can show the stores of the day. */
const isOfToday = ({ id }: MenuItem) => Number(id) === 24;

/** The functions and, where the server says so, today's stores. */
export function MenuHomeMYR({ navigation, menus, isSyncing, sync }: HomeState) {
  const { surface, light } = useColors();
  const { press, browser } = useMenuPress(navigation, functionRule);
  // Stays true after the first press on today's tab. The stores are thus not mounted before they
  // are wanted, and afterwards are only hidden, which keeps their state.
  const [hasBeenSeen, setSeen] = useState(false);
  // The menu with which today's stores were opened. After a new menu, the functions are shown again.
  const [shownWith, setShownWith] = useState<MenuItem[]>();
  const hasToday = menus.some(isOfToday);
  // Compares the arrays by reference, so a new array ends today's view even if its rows are equal.
  const isToday = hasToday && shownWith === menus;
  // A menu with nothing but today's row leaves this empty, and the tiles then show `EmptyMenu`.
  const rows = menus.filter((row) => !isOfToday(row));

  const showToday = () => {
    // On later presses `ScreenShops` is already mounted and merely becomes visible, so mounting
    // can not be what refreshes it; the event is sent at each press.
    emit(SHOP_RELOAD_EVENT, true);
    setSeen(true);
    setShownWith(menus);
  };
  // The switcher comes after both pages, so it is drawn over their upper edge.
  return (
    <View style={[styles.menu, { backgroundColor: surface }]}>
      {hasToday && hasBeenSeen && (
        <View style={[styles.page, styles.stores, { backgroundColor: light }, !isToday && styles.hidden]}>
          <ScreenShops navigation={navigation} inHome isShowHeader={false} isDownloadData={isSyncing} />
        </View>
      )}
      <View style={[styles.page, isToday && styles.hidden]}>
        <FunctionTiles
          rows={rows}
          onPress={press}
          empty={
            <View style={styles.stores}>
              <EmptyMenu isSyncing={isSyncing} sync={sync} />
            </View>
          }
        />
      </View>
      <Switcher
        isToday={isToday}
        onToday={hasToday ? showToday : undefined}
        onFunctions={() => setShownWith(undefined)}
      />
      {browser}
    </View>
  );
}

/**
 * `stores` leaves 80 / 2 = 40 points free at the top, where the lower half of the switcher lies.
 */
const styles = StyleSheet.create({
  menu: { flex: 1, borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  page: { flex: 1, borderTopLeftRadius: 30, borderTopRightRadius: 30, overflow: 'hidden' },
  stores: { paddingTop: switcherHeight / 2 },
  hidden: { display: 'none' },
});
