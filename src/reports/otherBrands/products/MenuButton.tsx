import { ActionMenu, type MenuAction } from '../../kit/groupedRows/ActionMenu';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import type { Filter, Filters } from '../../kit/productForm/useShownRows';

interface Props {
  filters: Filters;
  /** The report is sent or belongs to another day. */
  isClosed: boolean;
  onAdd: () => unknown;
  /** Called after the user has agreed. */
  onClear: () => Promise<unknown>;
  onPhotos: () => unknown;
}

const shown: [typeAction: string, filter: Filter, title: string][] = [
  ['LIST_ADD', 'added', 'Sản phẩm đã thêm'],
  ['LIST_DONE', 'entered', 'Sản phẩm đã nhập'],
];

/** The tools of the report. Only one filter can be on; its title is shown beside the button. */
export function MenuButton({ filters, isClosed, onAdd, onClear, onPhotos }: Props) {
  const turns = shown.map(([typeAction, filter, title]): MenuAction => {
    const isOn = filters.isOn(filter);
    const onPress = () => {
      filters.showAll();
      if (!isOn) filters.turn(filter, true);
    };
    return { typeAction, title, iconName: isOn ? 'close' : 'book-outline', onPress };
  });
  const add: MenuAction = { typeAction: 'ADD', title: 'Thêm sản phẩm', iconName: 'add', onPress: onAdd };
  const clearAll = clearing({ title: 'Xóa tất cả dữ liệu', ask: askToClear(), clear: onClear });
  const clear: MenuAction = {
    typeAction: 'RESET_DATA',
    title: clearAll.title,
    iconName: 'sync-outline',
    onPress: () => clearAll.onPress(true),
  };
  const photos: MenuAction = {
    typeAction: 'CAMERA',
    title: 'Chụp hình sản phẩm',
    iconName: 'camera-outline',
    onPress: onPhotos,
  };
  const active = shown.find(([, filter]) => filters.isOn(filter));
  return (
    <ActionMenu
      mode={active && { title: active[2] }}
      actions={isClosed ? [...turns, photos] : [add, ...turns, clear, photos]}
    />
  );
}
