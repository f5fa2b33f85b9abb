import { useState } from 'react';
import { ChipBar } from '@/components/chips/ChipBar';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Tabs } from '@/components/tabs/Tabs';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { isOn } from '@/core/format/read';
import { closeScreen, type Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { ItemResultView } from '../cards/ItemResultView';
import { shownDay } from '../model/days';
import { InvoiceResultDefault } from '../settlement/InvoiceResultDefault';
import type { TripHomeState } from './useTripHome';

const views = [
  { id: 'trips', name: 'Chuyến đi' },
  { id: 'results', name: 'Kết quả' },
  { id: 'bills', name: 'Quyết toán' },
] as const;

interface Props {
  home: TripHomeState;
  navigation: Navigation;
}

/** The trips of some days by their status, the results that wait, and what the trips of a month have cost. */
export function TripHome({ home, navigation }: Props) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const { lists, create, plus } = home;
  const [isInBills, setIsInBills] = useState(false);
  const { source, fromDate, toDate } = lists.period;
  const show = (id: (typeof views)[number]['id']) => {
    setIsInBills(id === 'bills');
    if (id !== 'bills' && id !== source) void lists.show({ source: id, fromDate, toDate });
  };
  const isLocked = isOn(source === 'trips' ? lists.head.isLockCreate : lists.data?.[0]?.isLockCreate);
  return (
    <Page>
      <HeaderCustom
        title={menuNameVN}
        subTitle={isInBills ? undefined : `${shownDay(fromDate)} - ${shownDay(toDate)}`}
        leftFunc={() => closeScreen(navigation)}
        iconRight="calendar-alt"
        rightFunc={!isInBills && home.chooseDays}
      />
      <ChipBar chips={views} chosen={[isInBills ? 'bills' : source]} onPress={({ id }) => show(id)} />
      {isInBills ? (
        <InvoiceResultDefault day={fromDate} onDocument={home.openDocument} />
      ) : (
        <PeriodBody of={lists} busyText="Đang tải chuyến công tác">
          {(rows) => <TripTabs rows={rows} home={home} />}
        </PeriodBody>
      )}
      {!isInBills && !isLocked && (
        <FloatActionButton
          typeAction={TypeFAB.pressItem}
          iconActionName="add"
          titleAction={source === 'trips' ? 'Đăng kí' : 'Thêm chuyến đi'}
          disabled={home.busy || lists.isLoading}
          onAction={source === 'trips' ? create : plus}
          containerStyle={{ bottom: 24 }}
        />
      )}
    </Page>
  );
}

/** A tab for each status, in the order of the rows. */
function TripTabs({ rows, home }: { rows: BusinessTripRow[]; home: TripHomeState }) {
  const [index, setIndex] = useState(0);
  const statuses = [...new Set(rows.map(({ status }) => status))];
  const tabs = statuses.map((status) => ({
    key: String(status),
    title: status,
    rows: rows.filter((row) => row.status === status),
  }));
  if (!tabs.length) return <NoRows text="Chưa có chuyến công tác" isKnown onRetry={home.lists.reload} />;
  return (
    <Tabs
      filled
      tabs={tabs.map((tab) => ({ ...tab, count: tab.rows.length }))}
      index={index}
      onIndex={setIndex}
      renderPage={(tab) => (
        <GroupedList
          rows={tab.rows}
          id="idTrip"
          renderRow={(row) => <ItemResultView item={row} actions={home.actions} />}
        />
      )}
    />
  );
}
