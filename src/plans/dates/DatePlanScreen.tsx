import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { todayText } from '@/components/calendar/days';
import { WeekStrip } from '@/components/calendar/WeekStrip';
import { FaultPlace } from '@/components/form/fault';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Card } from '@/components/view/Card';
import { Page } from '@/components/view/Page';
import type { Navigation } from '@/core/navigation/navigation';
import { space } from '@/Themes/tokens';
import { editRowNote, filterStores, hasOwnReason, type PlanRow, toggleStore } from './datePlan';
import type { Kind } from './kinds';
import { type Picking, PlanPicker } from './PlanPicker';
import { useDatePlan } from './useDatePlan';
import { ViewItemOFF } from './ViewItemOFF';
import { ViewItemStore } from './ViewItemStore';

interface Props {
  navigation: Navigation;
  title: string;
  kind: Kind;
}

/** Shows employees the stores and the leave of a date, and lets them ask for changes. */
export function DatePlanScreen({ navigation, title, kind }: Props) {
  const { plan, isOpen, showDate, fault, ...sending } = useDatePlan(kind, navigation);
  const { change } = plan;
  const [picking, setPicking] = useState<Picking>();

  const renderRow = (row: PlanRow) => {
    const note = (text: string) => change((known) => editRowNote(known, row, text));
    if (row.place)
      return (
        <ViewItemStore
          store={row}
          isOpen={isOpen}
          isPlain={kind.isPlain}
          onTurn={(on) => change((known) => toggleStore(known, row, on))}
          onNote={note}
        />
      );
    return (
      <ViewItemOFF
        day={row}
        isOpen={isOpen}
        hasOwnReason={!!plan.data && hasOwnReason(plan.data)}
        reasonLabel={kind.reasonLabel}
        onPick={setPicking}
        onNote={note}
        actionUnPlanOFF={sending.actionUnPlanOFF}
      />
    );
  };
  return (
    <Page>
      <HeaderCustom
        title={title}
        leftFunc={navigation.goBack}
        iconRight="cloud-upload-alt"
        rightFunc={sending.sendPlanChanges}
        busy={sending.busy}
        disabled={!sending.canSend}
      />
      <WeekStrip day={plan.period} onDay={showDate} marks={plan.data?.marks} minDate={kind.minDate} />
      <PeriodBody of={plan} busyText="Đang cập nhật dữ liệu">
        {(data) => (
          <FaultPlace value={fault}>
            <SearchField
              placeholder="Tìm kiếm cửa hàng"
              value={data.search}
              onChange={(search) => change((known) => ({ ...known, search }))}
              containerStyle={styles.search}
            />
            <GroupedList
              rows={filterStores(data)}
              id="place"
              renderRow={renderRow}
              extraData={isOpen}
              onRefresh={() => showDate(kind.staysOnDate ? plan.period : todayText())}
            />
            <PlanPicker plan={data} kind={kind} picking={picking} setPicking={setPicking} change={change} />
          </FaultPlace>
        )}
      </PeriodBody>
      {sending.isCovered && <StoresCover />}
    </Page>
  );
}

/** Blocks the screen while the stores on the phone are updated. */
const StoresCover = () => (
  <View style={styles.cover}>
    <Card>
      <LoadingView isLoading title="Đang cập nhật danh sách cửa hàng làm việc" />
    </Card>
  </View>
);

const styles = StyleSheet.create({
  search: { margin: space.l, marginBottom: space.m },
  cover: {
    ...StyleSheet.absoluteFill,
    // Above the header, which has 1.
    zIndex: 2,
    justifyContent: 'center',
    padding: space.l,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
});
