import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { plainAlert } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getManagerMenu, type ManagerMenu } from '@/storage/materials/warehouse';
import { type Tile, TileGrid } from './TileGrid';

async function load() {
  if (await checkNetwork()) return getManagerMenu();
  plainAlert(noNetwork);
}

/** The older manager of advertising material. */
export function GLNPOP({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const { yellow, green } = useColors();
  const looks: Record<number, Pick<Tile, 'icon' | 'color'> | undefined> = {
    1: { icon: 'home' },
    2: { icon: 'home' },
    3: { icon: 'exclamation-triangle', color: yellow },
    4: { icon: 'tag', color: green },
    5: { icon: 'car' },
    6: { icon: 'briefcase' },
  };
  const { data: tiles, isLoading, reload } = useLoaded(load);
  const open = ({ kpiId, menuName, wareHouseId, wareHouseList }: ManagerMenu) => {
    if (kpiId === 0 || kpiId === 5) navigation.navigate('followPOP', { menuName });
    else navigation.navigate('TotalPOP', { wareHouseId, kpiId, menuName, wareHouseList });
  };
  return (
    <Page>
      <HeaderCustom title={route.params?.titlePage || 'POP Manager'} leftFunc={navigation.goBack} />
      <TileGrid
        items={tiles}
        tileOf={({ kpiId, numberNotify, menuName }) => ({
          ...looks[kpiId],
          count: numberNotify > 0 ? numberNotify : undefined,
          name: menuName,
          more: 'Chi tiết',
        })}
        onPress={open}
        isLoading={isLoading}
        onRefresh={() => void reload()}
        refreshTitle="Đang tải dữ liệu..."
      />
    </Page>
  );
}
