import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import { useEvent } from '@/core/events/hooks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastSuccess } from '@/core/overlay/toasts';
import type { MenuItem } from '@/core/state/types';
import { useLoaded } from '@/core/view/useLoaded';
import { POPMenuList, type PopMenu } from '@/storage/materials/materials';
import { TileGrid } from './TileGrid';

const tileOf = ({ imageItem, numberNotify, detailMenu, menuName }: PopMenu) => ({
  icon: imageItem,
  count: numberNotify > 99 ? '99+' : numberNotify > 0 ? numberNotify : undefined,
  detail: detailMenu,
  name: menuName,
});

/** The functions of the material manager, such as stock and orders. */
export function POPMenu({ navigation, route }: ScreenProps<{ menuitem?: Partial<MenuItem> } | undefined>) {
  const { data: tiles, isLoading, reload } = useLoaded(POPMenuList);
  const refresh = () => void reload();
  useEvent('RELOAD_POPMENU', refresh);
  const open = (popMenu: PopMenu) => {
    if (popMenu.pageName) return navigation.navigate(popMenu.pageName, { popMenu });
    ToastSuccess('Chức năng hiện tại đang trong quá trình hoàn thiện, Vui lòng bỏ qua mục này !');
  };
  return (
    <Page>
      <HeaderCustom title={route.params?.menuitem?.menuName} leftFunc={navigation.goBack} />
      <TileGrid items={tiles} tileOf={tileOf} onPress={open} isLoading={isLoading} onRefresh={refresh} />
    </Page>
  );
}
