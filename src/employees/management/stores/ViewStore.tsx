import { useState } from 'react';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { Page } from '@/components/view/Page';
import { listIn } from '@/core/format/read';
import { phrase, plainFinder } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { removeOne } from '@/core/view/doubleTap';
import type { ManagedEmployee } from '@/storage/employee/Employee';
import { space } from '@/Themes/tokens';
import { type EmployeeStoreRow, isTicked, type Order, sorted } from './choice';
import { StoreCard } from './StoreCard';
import { chooseTool, tools } from './tools';
import { useStoreChoice } from './useStoreChoice';

interface Params {
  dataStore: EmployeeStoreRow[];
  employeeId: number;
  item?: ManagedEmployee;
}

/** The stores of an employee, of which the supervisor ticks those for today. */
export function ViewStore({ navigation, route: { params } }: ScreenProps<Params>) {
  const choice = useStoreChoice(params.employeeId, listIn(params.dataStore) ?? []);
  const [search, setSearch] = useState('');
  const [isChosenOnly, setChosenOnly] = useState(false);
  const [order, setOrder] = useState<Order>();

  const chooseAndUse = async () => {
    const tool = await chooseTool(isChosenOnly ? 'chosen' : undefined, order);
    if (tool === 'clear') await choice.clear();
    else if (tool === 'chosen') setChosenOnly(!isChosenOnly);
    else if (tool) setOrder(tool);
  };
  const stores = choice.stores && sorted(choice.stores, order);
  const toggle = (store: EmployeeStoreRow) => {
    // Among the chosen stores, an unticked one leaves the list. A double tap must not untick the next one, too.
    if (isChosenOnly) removeOne(() => choice.toggle(store));
    else void choice.toggle(store);
  };
  return (
    <Page>
      <HeaderCustom
        title={phrase`Danh sách cửa hàng ${params.item?.fullName}`}
        subTitle={isChosenOnly ? tools.chosen.name : undefined}
        leftFunc={navigation.goBack}
        iconRight="filter"
        rightFunc={chooseAndUse}
      />
      <SearchField
        placeholder="Tìm kiếm cửa hàng"
        value={search}
        onChange={setSearch}
        containerStyle={{ margin: space.l }}
      />
      {stores && (
        <GroupedList
          rows={isChosenOnly ? stores.filter(isTicked) : stores}
          id="shopId"
          search={search}
          searchIn={['shopName', 'address', 'levelName']}
          find={plainFinder}
          empty="Không tìm thấy cửa hàng"
          renderRow={(store) => <StoreCard store={store} isTicked={isTicked(store)} onPress={() => toggle(store)} />}
        />
      )}
    </Page>
  );
}
