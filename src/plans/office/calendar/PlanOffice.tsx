import { useState } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { CalendarView } from './CalendarView';

const tabs = [
  { key: 'own', title: 'Của tôi' },
  { key: 'team', title: 'Team' },
];

/** The office calendar of an employee. The tab for the team has no data yet. */
export function PlanOffice({ navigation }: ScreenProps) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const [index, setIndex] = useState(0);
  return (
    <Page>
      <HeaderCustom title={menuNameVN || 'Lịch làm việc'} iconLeft="arrow-left" leftFunc={navigation.goBack} />
      <Tabs
        swipe={false}
        tabs={tabs}
        index={index}
        onIndex={setIndex}
        renderPage={({ key }) =>
          key === 'own' ? <CalendarView /> : <EmptyState icon="users" text="Chưa có dữ liệu" />
        }
      />
    </Page>
  );
}
