import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { POPWarningList } from '@/storage/materials/materials';
import { GroupedStock } from '../stock/GroupedStock';
import { groupsIn, useStock } from '../stock/useStock';
import { type PopParams, titleOf } from './popParams';
import { type StockItem, StockTile } from './StockTile';

/** The material of which little is left. */
export function POPWarningItem({ navigation, route }: ScreenProps<PopParams>) {
  const stock = useStock<StockItem>({ load: async () => groupsIn(await POPWarningList()), name: 'POPName' });
  return (
    <Page>
      <HeaderCustom title={titleOf(route.params)} leftFunc={navigation.goBack} />
      <GroupedStock
        stock={stock}
        columns={2}
        canPull
        renderRow={(item, index) => <StockTile item={item} index={index} />}
      />
    </Page>
  );
}
