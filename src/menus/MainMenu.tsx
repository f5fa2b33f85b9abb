import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullDown } from '@/components/list/pullDown';
import type { Navigation } from '@/core/navigation/navigation';
import { shortTrainingPage } from '@/core/request/identity';
import type { MenuItem } from '@/core/state/types';
import { GetMenu } from '@/storage/menus/menus';
import { MenuRow } from './MenuRow';
import { menuRule } from './menuRule';
import { useMenuPress } from './useMenuPress';

interface Props {
  navigation: Navigation;
  /** A new list makes the menu read its rows again. */
  menus: MenuItem[];
  /** Replaces the rows if there are none. */
  empty?: React.ReactElement;
  /** Shown above the rows, and scrolls with them. */
  head?: React.ReactElement;
  /** The user has pulled the list down. */
  onPull?: () => void;
}

const rule = { ...menuRule, training: shortTrainingPage, trainingRoute: undefined };

/** The functions that the server lists for the employee. */
export function MainMenu({ navigation, menus, empty, head, onPull }: Props) {
  const insets = useSafeAreaInsets();
  const rows = useRows(menus);
  const { press, browser } = useMenuPress(navigation, rule);

  return (
    <>
      <FlatList
        data={rows}
        // A function with tasks in several stores comes once for each.
        keyExtractor={({ id }, index) => `${id} ${index}`}
        renderItem={({ item, index }) => <MenuRow row={item} index={index} onPress={() => press(item)} />}
        ListHeaderComponent={head}
        ListEmptyComponent={rows && empty}
        refreshControl={onPull && <PullDown refreshing={false} title="Đang tải dữ liệu..." onRefresh={onPull} />}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: insets.bottom }}
      />
      {browser}
    </>
  );
}

/**
 * Returns the menu's rows from the database. Until they are read, returns `menus`, or the earlier rows if `menus` is
 * empty.
 */
function useRows(menus: MenuItem[]) {
  const [read, setRead] = useState<{ menus: MenuItem[]; rows: MenuItem[] }>();
  useEffect(() => void GetMenu(0).then((rows) => setRead({ menus, rows })), [menus]);
  if (read?.menus === menus) return read.rows;
  return menus.length ? menus : read?.rows;
}
