import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import type { Tab } from '@/components/tabs/TabBar';
import { Tabs } from '@/components/tabs/Tabs';
import { NoRows } from '@/components/view/NoRows';
import type { POPOrder } from '@/storage/materials/materials';
import { space } from '@/Themes/tokens';

export interface OrdersOfStatus extends Tab {
  orders: readonly POPOrder[];
}

interface Props {
  /** Undefined if the request failed. */
  tabs: readonly OrdersOfStatus[] | undefined;
  isLoading: boolean;
  onRefresh: () => void;
  refreshTitle: string;
  renderOrder: (order: POPOrder) => ReactElement;
}

/** Orders by their status. */
export function OrderTabs({ tabs, isLoading, onRefresh, refreshTitle, renderOrder }: Props) {
  const [chosen, setChosen] = useState<string>();
  if (!tabs?.length) {
    if (isLoading) return <LoadingView isLoading title={refreshTitle} />;
    return <NoRows text="Chưa có đơn hàng" isKnown={!!tabs} onRetry={onRefresh} />;
  }
  return (
    <Tabs
      tabs={tabs}
      // The chosen tab is found by its key, because a tab may disappear with its last order.
      index={tabs.findIndex(({ key }) => key === chosen)}
      onIndex={(index) => setChosen(tabs[index]?.key)}
      renderPage={({ orders }) => (
        <GroupedList
          rows={orders}
          empty="Chưa có đơn hàng"
          refreshing={isLoading}
          onRefresh={onRefresh}
          refreshTitle={refreshTitle}
          header={<View style={{ height: space.s }} />}
          footer={<View style={{ height: space.xxl }} />}
          renderRow={renderOrder}
        />
      )}
    />
  );
}
