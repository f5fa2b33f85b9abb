import { useState } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Tabs } from '@/components/tabs/Tabs';
import { Page } from '@/components/view/Page';
import { useEvent } from '@/core/events/hooks';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { ShopInfo } from '@/core/state/types';
import { ShopProfile } from '@/dashboards/statistics/ShopProfile';
import { ShopDetails } from '../details/ShopDetails';
import { ReportHistory } from '../history/ReportHistory';
import { ShopTask } from './ShopTask';
import { useOvertime } from './useOvertime';
import { useStoreOfPage } from './useStoreOfPage';

const tabs = [
  { key: 'details', title: 'Cửa hàng', Page: ShopDetails },
  { key: 'statistics', title: 'Thống kê', Page: ShopProfile },
  { key: 'tasks', title: 'Công việc', Page: ShopTask },
  { key: 'history', title: 'Lịch sử', Page: ReportHistory },
];

/** A store during its visit. */
export function ShopPage({ navigation, route }: ScreenProps<{ shopInfo?: Partial<ShopInfo> } | undefined>) {
  const store = useStoreOfPage(route.params?.shopInfo);
  const registerOvertime = useOvertime(store);
  const [tab, setTab] = useState('tasks');
  useEvent('GO_OVERVIEW', () => setTab('details'));
  return (
    <Page>
      <HeaderCustom
        title={store.shopName}
        leftFunc={() => navigation.goBack()}
        iconRight="clock"
        rightFunc={tab === 'tasks' && registerOvertime}
      />
      <Tabs
        filled
        // The statistics are loaded from the server only when the user opens them.
        isEarly={({ key }) => key !== 'statistics'}
        swipe={false}
        tabs={tabs}
        index={tabs.findIndex(({ key }) => key === tab)}
        onIndex={(index) => setTab(tabs[index]?.key ?? tab)}
        renderPage={({ Page }) => <Page navigation={navigation} store={store} onSelectedTab={() => setTab('tasks')} />}
      />
    </Page>
  );
}
