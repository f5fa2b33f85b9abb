import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { nothing } from '@/components/calendar/selection';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useSelection } from '@/core/view/useSelection';
import { getSellInByServer } from '@/storage/sellIn/orders';
import { space } from '@/Themes/tokens';
import { askFilter, type Filter } from './FilterSheet';
import { OrderCard } from './OrderCard';
import { dayOf, isConfirmed, searchIn } from './orderTexts';
import { asChosen } from './period';
import { useOrders } from './useOrders';

/** The orders of the user's stores. Those that nobody has confirmed can be deleted. */
export function SellInOrderList({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const [filter, setFilter] = useState<Filter>({ period: nothing });
  const selection = useSelection();
  const { decide, remove, busy, ...orders } = useOrders({
    load: () => getSellInByServer({ ShopId: filter.store?.id ?? 0, ...asChosen(filter.period) }),
    key: filter,
    onChanged: selection.end,
  });
  const [search, setSearch] = useState('');
  const changeFilter = async () => {
    const chosen = await askFilter(filter);
    if (chosen) setFilter(chosen);
  };
  const header = selection.isOn
    ? {
        title: `Xóa (${selection.chosen.length})`,
        iconLeft: 'times',
        leftFunc: selection.end,
        iconRight: 'trash',
        rightFunc: selection.chosen.length > 0 && (() => remove(selection.chosen.map(({ id }) => id))),
      }
    : { title, leftFunc: navigation.goBack, iconRight: 'filter', rightFunc: changeFilter };
  return (
    <Page>
      <HeaderCustom {...header} subTitle={filter.store?.name} disabled={busy} />
      <SearchField placeholder="Tìm kiếm đơn hàng" value={search} onChange={setSearch} containerStyle={styles.search} />
      <PeriodBody of={orders} busyText="Đang cập nhật dữ liệu">
        {({ orders: rows, actions }) => (
          <GroupedList
            rows={rows}
            levels={[{ by: 'workDate', title: dayOf }]}
            search={search}
            searchIn={searchIn}
            empty="Không có đơn hàng"
            extraData={[selection.chosen, selection.isOn, busy]}
            onRefresh={orders.reload}
            renderRow={(order) => {
              const mark = { id: order.orderId };
              const choosing = selection.isOn
                ? { onPress: () => selection.toggle(mark) }
                : { onLongPress: () => selection.start([mark]) };
              return (
                <OrderCard
                  order={order}
                  actions={actions}
                  onDecide={decide}
                  busy={busy}
                  isChosen={selection.has(mark)}
                  {...(!isConfirmed(order) && !busy && choosing)}
                />
              );
            }}
          />
        )}
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({ search: { marginHorizontal: space.l, marginVertical: space.s } });
