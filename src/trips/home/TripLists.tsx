import { StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Tabs } from '@/components/tabs/Tabs';
import { Button } from '@/components/view/Button';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import { isOn } from '@/core/format/read';
import { useLeaving } from '@/core/navigation/leaving';
import { closeScreen, type Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { space } from '@/Themes/tokens';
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
export function TripLists({ home, navigation }: Props) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  const { lists, busy, isInBills } = home;
  useLeaving({ navigation, hasEntries: home.reasons.isTyped });
  const { source, fromDate, toDate } = lists.period;
  return (
    <Page>
      <HeaderCustom
        title={menuNameVN}
        subTitle={isInBills ? undefined : `${shownDay(fromDate)} - ${shownDay(toDate)}`}
        leftFunc={() => closeScreen(navigation)}
        iconRight="calendar-alt"
        rightFunc={!isInBills && home.chooseDays}
        disabled={busy}
      />
      {/* What is decided on stays as it is until the server has answered. */}
      <View style={[styles.page, busy && styles.still]}>
        <ChipBar
          chips={views.filter(({ id }) => id !== 'results' || home.hasResults)}
          chosen={[isInBills ? 'bills' : source]}
          onPress={({ id }) => home.show(id)}
        />
        {isInBills ? (
          <InvoiceResultDefault
            day={lists.days.trips.fromDate}
            last={home.lastDocument}
            onDocument={home.openDocument}
          />
        ) : (
          <>
            <View style={styles.page}>
              <PeriodBody of={lists} busyText="Đang tải chuyến công tác">
                {({ rows }) => <TripTabs rows={rows} home={home} />}
              </PeriodBody>
            </View>
            <NewTrip home={home} />
          </>
        )}
      </View>
    </Page>
  );
}

interface TabsProps {
  rows: readonly BusinessTripRow[];
  home: TripHomeState;
}

/** A tab for each status, in the order of the rows. */
function TripTabs({ rows, home }: TabsProps) {
  const { lists, status, reasons, actions, busy } = home;
  // Where there are no trips, a row without one tells what holds for all.
  const trips = rows.filter(({ idTrip }) => Number(idTrip) > 0);
  const statuses = [...new Set(trips.map((trip) => trip.status ?? ''))];
  const tabs = statuses.map((title) => {
    const own = trips.filter((trip) => (trip.status ?? '') === title);
    return { key: title, title, count: own.length, trips: own };
  });
  if (!tabs.length) return <EmptyState text="Chưa có chuyến công tác" />;
  return (
    <Tabs
      filled
      tabs={tabs}
      index={statuses.indexOf(status)}
      onIndex={(index) => home.showStatus(statuses[index])}
      renderPage={(tab) => (
        <GroupedList
          rows={tab.trips}
          id="idTrip"
          extraData={home}
          onRefresh={lists.reload}
          renderRow={(trip) => (
            <ItemResultView
              key={trip.idTrip}
              item={trip}
              actions={actions}
              reason={reasons.of(trip)}
              onReason={(text) => reasons.give(trip, text)}
              isBusy={busy}
            />
          )}
        />
      )}
    />
  );
}

/** A trip is planned, or added once it is made, unless the server has closed that. */
function NewTrip({ home }: Pick<Props, 'home'>) {
  const { lists, create, plus } = home;
  const { data, own, period } = lists;
  const { head } = own;
  if (!lists.isKnown) return null;
  const isInResults = period.source === 'results';
  const isPlusLocked = isInResults ? data?.source === 'results' && data.rows[0]?.isLockCreate : head.isLockResultTrips;
  const mayAdd = home.hasResults && !isOn(isPlusLocked);
  const mayPlan = !isInResults && !isOn(head.isLockCreate);
  const disabled = home.busy || lists.isLoading;
  if (!mayAdd && !mayPlan) return null;
  return (
    <View style={styles.actions}>
      {mayAdd && (
        <Button kind="quiet" title="Thêm chuyến đã đi" disabled={disabled} onPress={plus} style={styles.action} />
      )}
      {mayPlan && <Button icon="plus" title="Đăng kí" disabled={disabled} onPress={create} style={styles.action} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  still: { pointerEvents: 'none' },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
  },
  action: { flexGrow: 1 },
});
