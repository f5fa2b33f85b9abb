import { confirm } from '@/core/overlay/dialogs';
import type { MenuAction } from './ActionMenu';
import type { InView } from './GroupedRows';
import type { GroupedRow, GroupKeys } from './grouping';

/** Empties rows if the user agrees. */
export const emptying = (action: Omit<MenuAction, 'onPress'>, question: string, empty: () => void): MenuAction => ({
  ...action,
  onPress: async (title) => {
    const isSure = await confirm(title, question, 'Xác nhận', 'Hủy');
    if (isSure) empty();
    return isSure;
  },
});

/** Clears the entries of the tab in view. `empty` gets a function that selects its rows. */
export function emptyTab(
  { group, tab }: InView,
  { keyGroup, keyTab }: GroupKeys,
  empty: (isMeant: (row: GroupedRow) => boolean) => void,
): MenuAction {
  const name = `${tab.name} - ${group.name}`;
  return emptying(
    { typeAction: 'DELETE', title: `Xóa dữ liệu ngành hàng ${name}`, iconName: 'trash-bin-outline' },
    `Dữ liệu ngành hàng ${name} sẽ được làm mới sau khi bạn "Xác nhận", Bạn có muốn xóa dữ liệu không ?`,
    () => empty((row) => row[keyGroup] === group.id && row[keyTab] === tab.id),
  );
}

export const emptyAll = (empty: () => void): MenuAction =>
  emptying(
    { typeAction: 'RESET_DATA', title: 'Xóa tất cả dữ liệu', iconName: 'sync-outline' },
    'Dữ liệu sẽ được làm mới sau khi bạn "Xác nhận", Bạn có muốn xóa tất cả dữ liệu không ?',
    empty,
  );
