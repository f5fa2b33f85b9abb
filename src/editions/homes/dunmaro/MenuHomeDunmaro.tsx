import { MenuRow } from '@/menus/MenuRow';
import { useMenuPress } from '@/menus/useMenuPress';
import { dunmaroRule } from '../menuRules';
import { EmptyMenu } from '../parts/EmptyMenu';
import type { HomeState } from '../parts/home';

/** The functions one below the other. */
export function MenuHomeDunmaro({ navigation, menus, isSyncing, sync }: HomeState) {
  const { press, browser } = useMenuPress(navigation, dunmaroRule);
  return (
    <>
      {!menus.length && <EmptyMenu isSyncing={isSyncing} sync={sync} />}
      {menus.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a function with tasks in several stores comes once for each
        <MenuRow key={`${row.id} ${index}`} row={row} index={index} onPress={() => press(row)} />
      ))}
      {browser}
    </>
  );
}
