import { type ReactNode, useState } from 'react';
import { Tabs } from '@/components/tabs/Tabs';
import { useAppState } from '@/core/state/store';
import { ShopList } from '@/stores/list/ShopList';
import type { HomeState } from '../parts/home';
import { type RoleTab, tabsOf } from './roles';
import { ZephHomeDashboard } from './ZephHomeDashboard';
import { ZephMenuHome } from './ZephMenuHome';

/** The tabs for the employee's group. */
export function ZephRoleTabs(home: HomeState) {
  const groupType = useAppState((state) => state.userinfo.groupType);
  const [index, setIndex] = useState(0);
  const pages: Record<RoleTab, () => ReactNode> = {
    statistics: () => <ZephHomeDashboard />,
    followed: () => <ZephHomeDashboard />,
    stores: () => <ShopList navigation={home.navigation} header="none" loading={home.isSyncing} />,
    functions: () => <ZephMenuHome {...home} />,
  };
  return (
    <Tabs filled tabs={tabsOf(groupType)} index={index} onIndex={setIndex} renderPage={({ key }) => pages[key]()} />
  );
}
