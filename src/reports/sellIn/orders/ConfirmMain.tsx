import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Tabs } from '@/components/tabs/Tabs';
import { Page } from '@/components/view/Page';
import { removeDuplicate } from '@/core/format/lists';
import { finder } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { type OrderFilter, SellInAPI } from '@/storage/sellIn/orders';
import { space } from '@/Themes/tokens';
import { OrderCard } from './OrderCard';
import { dayOf, searchIn } from './orderTexts';
import { aroundToday } from './period';
import { useOrders } from './useOrders';

interface Params {
  /** The period, by default from a month ago until a month ahead. */
  filterItem?: Omit<OrderFilter, 'ShopId'>;
}

/** The orders of a period by their states, to be confirmed or refused. */
export function ConfirmMain({ navigation, route }: ScreenProps<Params | undefined>) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const { FromDate, ToDate } = route.params?.filterItem ?? aroundToday();
  const { decide, busy, ...orders } = useOrders({
    load: () => SellInAPI.GetOrderConfirm({ fromDate: FromDate, toDate: ToDate }),
    key: `${FromDate} ${ToDate}`,
  });
  const [search, setSearch] = useState('');
  const [state, setState] = useState<string>();
  const found = finder(search);
  const decideHere: typeof decide = (order, action) => {
    // The decision may change the order of the tabs, so the current one is remembered by its state.
    setState(String(order.statusOrder));
    decide(order, action);
  };
  return (
    <Page>
      <HeaderCustom title={title || 'Xác nhận'} leftFunc={navigation.goBack} />
      <SearchField placeholder="Tìm kiếm đơn hàng" value={search} onChange={setSearch} containerStyle={styles.search} />
      <PeriodBody of={orders} busyText="Đang cập nhật dữ liệu">
        {({ orders: all, actions }) => {
          const shown = all.filter((order) => found(...searchIn.map((name) => order[name])));
          const inState = (state: string) => shown.filter(({ statusOrder }) => String(statusOrder) === state);
          const tabs = removeDuplicate(all, 'statusOrder').map(({ statusOrder }) => {
            const key = String(statusOrder);
            return { key, title: statusOrder ?? '', count: inState(key).length };
          });
          return (
            shown.length > 0 && (
              <Tabs
                tabs={tabs}
                index={tabs.findIndex(({ key }) => key === state)}
                onIndex={(index) => setState(tabs[index]?.key)}
                renderPage={({ key }) => (
                  <GroupedList
                    rows={inState(key)}
                    search={search}
                    levels={[{ by: 'date', title: dayOf }]}
                    empty="Không có đơn hàng"
                    extraData={busy}
                    onRefresh={orders.reload}
                    renderRow={(order) => (
                      <OrderCard order={order} actions={actions} onDecide={decideHere} busy={busy} />
                    )}
                  />
                )}
              />
            )
          );
        }}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: space.l, marginVertical: space.s } });
