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
import type { TripActions } from '../model/actions';
import { shownDay } from '../model/days';
import { chooseDays } from '../parts/chooseDays';
import { documentOf } from '../settlement/documents';
import { InvoiceResultDefault } from '../settlement/InvoiceResultDefault';
import type { Documents } from '../settlement/useDocuments';
import type { Decisions } from './useDecisions';
import type { Planning } from './usePlanning';
import type { TripLists as Lists } from './useTripLists';

const views = [
  { id: 'trips', name: 'Chuyến đi' },
  { id: 'results', name: 'Kết quả' },
  { id: 'bills', name: 'Quyết toán' },
] as const;

interface Props {
  navigation: Navigation;
  lists: Lists;
  planning: Planning;
  decisions: Decisions;
  documents: Documents;
  /** The user can add trips that were already made, and confirm results. */
  hasResults: boolean;
  /** Something is being loaded or sent. */
  busy: boolean;
}

/** The three views of the screen: the user's trips by status, the results to confirm, and the bills of a month. */
export function TripLists({ navigation, lists, planning, decisions, documents, hasResults, busy }: Props) {
  const { menuNameVN } = useAppState((state) => state.kpiinfo);
  useLeaving({ navigation, hasEntries: decisions.reasons.isTyped });
  const { fromDate, toDate } = lists.period;
  const isInBills = lists.view === 'bills';
  const choose = () =>
    lists.choose(async ({ source, ...days }) => {
      const chosen = await chooseDays(days);
      return chosen && { source, ...chosen };
    });
  const actions: TripActions = {
    handlerEditTrips: planning.edit,
    handlerReConfirmTrip: planning.confirmAgain,
    handlerDeleteTrip: decisions.remove,
    handlerConfirmTrip: decisions.confirm,
    handlerUploadDocument: (row) => documents.open(() => documentOf(row)),
  };
  return (
    <Page>
      <HeaderCustom
        title={menuNameVN}
        subTitle={isInBills ? undefined : `${shownDay(fromDate)} - ${shownDay(toDate)}`}
        leftFunc={() => closeScreen(navigation)}
        iconRight="calendar-alt"
        rightFunc={!isInBills && choose}
        disabled={busy}
      />
      {/* Ignores presses until the server has answered, because they could change what is being sent. */}
      <View style={[styles.page, busy && styles.still]}>
        <ChipBar
          chips={views.filter(({ id }) => id !== 'results' || hasResults)}
          chosen={[lists.view]}
          onPress={({ id }) => {
            documents.forget();
            lists.showView(id);
          }}
        />
        {isInBills ? (
          <InvoiceResultDefault day={lists.days.trips.fromDate} last={documents.last} onDocument={documents.open} />
        ) : (
          <>
            <View style={styles.page}>
              <PeriodBody of={lists} busyText="Đang tải chuyến công tác">
                {({ rows }) => (
                  <TripTabs rows={rows} lists={lists} reasons={decisions.reasons} actions={actions} busy={busy} />
                )}
              </PeriodBody>
            </View>
            <NewTrip lists={lists} planning={planning} hasResults={hasResults} busy={busy} />
          </>
        )}
      </View>
    </Page>
  );
}

interface TabsProps extends Pick<Props, 'lists' | 'busy'>, Pick<Decisions, 'reasons'> {
  rows: readonly BusinessTripRow[];
  actions: TripActions;
}

/** A tab for each status, in the order of the rows. */
function TripTabs({ rows, lists, reasons, actions, busy }: TabsProps) {
  // If there are no trips, the server sends a row without a trip, for the facts about the whole list.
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
      index={statuses.indexOf(lists.status)}
      onIndex={(index) => lists.showStatus(statuses[index])}
      renderPage={(tab) => (
        <GroupedList
          rows={tab.trips}
          id="idTrip"
          extraData={actions}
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

/** The buttons that plan a trip, and add one that was already made. The server can lock both. */
function NewTrip({ lists, planning, hasResults, busy }: Pick<Props, 'lists' | 'planning' | 'hasResults' | 'busy'>) {
  const { data, isInResults } = lists;
  const { head } = lists.own;
  if (!lists.isKnown) return null;
  const isPlusLocked = isInResults ? data?.source === 'results' && data.rows[0]?.isLockCreate : head.isLockResultTrips;
  const mayAdd = hasResults && !isOn(isPlusLocked);
  const mayPlan = !isInResults && !isOn(head.isLockCreate);
  const disabled = busy || lists.isLoading;
  if (!mayAdd && !mayPlan) return null;
  return (
    <View style={styles.actions}>
      {mayAdd && (
        <Button
          kind="quiet"
          title="Thêm chuyến đã đi"
          disabled={disabled}
          onPress={planning.plus}
          style={styles.action}
        />
      )}
      {mayPlan && (
        <Button icon="plus" title="Đăng kí" disabled={disabled} onPress={planning.create} style={styles.action} />
      )}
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
