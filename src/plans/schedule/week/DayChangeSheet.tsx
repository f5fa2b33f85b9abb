import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FaultPlace, useFault } from '@/components/form/fault';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useSheetEntries } from '@/components/sheets/useSheetEntries';
import { TabBar } from '@/components/tabs/TabBar';
import { runChecks } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { Capitalize } from '@/core/format/text';
import { mayDrop } from '@/core/navigation/leaving';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import type { ScheduleLeaveType, StorePlanRow } from '@/storage/plans/WorkingPlanAPI';
import { space } from '@/Themes/tokens';
import { EvidencePhotos } from '../../parts/EvidencePhotos';
import { type DayEntries, leaveChecks, storeChecks, withLeaveTaken } from './dayEntries';
import { PlanOFF } from './PlanOFF';
import { type DayStore, isPicked, PlanON } from './PlanON';
import { type Change, dayNumber, storeChange } from './schedule';

interface Payload {
  /** The day, as the server writes it. */
  day: string;
  stores: readonly StorePlanRow[];
  leaveTypes: readonly ScheduleLeaveType[];
  entries: DayEntries;
  onEntries: (entries: DayEntries) => void;
  onChange: (change: Change) => void;
}

const tabs = ['Cửa hàng', 'Nghỉ', 'Hình ảnh'].map((title) => ({ key: title, title }));

function DayChangeSheet({ payload, close, hold }: SheetProps<Payload>) {
  const { day, leaveTypes, onChange } = payload;
  const { height } = useWindowDimensions();
  const { employeeId = 0 } = useAppState((state) => state.userinfo);
  const reportId = useAppState((state) => state.kpiinfo.id) ?? 0;
  const [stores, setStores] = useState<readonly DayStore[]>(payload.stores);
  const put = (store: DayStore) =>
    setStores((known) => known.map((one) => (one.shopId === store.shopId ? store : one)));
  useSheetEntries({ close, hold, hasEntries: stores.some(isPicked) });
  const [entries, setEntries] = useState(payload.entries);
  const [fault, showPlace] = useFault();
  const enter = (change: Partial<DayEntries>) => {
    const next = { ...entries, ...change };
    setEntries(next);
    payload.onEntries(next);
  };

  const confirmStoreTime = async (store: DayStore) => {
    const isRight = await runChecks(storeChecks, { store, reason: entries.reason }, { showPlace });
    if (!isRight) return;
    onChange(storeChange(store, entries.reason));
    put(store);
    enter({ isReasonNew: false });
    ToastSuccess('Thêm lịch thành công', 'Thông báo', 'top');
  };
  const confirmLeave = async () => {
    const { leaveReason, leaveType } = entries;
    if (!(await runChecks(leaveChecks, entries, { showPlace }))) return;
    // The sheet closes, and times that are not confirmed are lost.
    if (stores.some(isPicked) && !(await mayDrop())) return;
    onChange({
      shiftMode: 'OFF',
      shopId: employeeId,
      workDate: day,
      shiftType: leaveType?.ShiftCode,
      shiftName: leaveType?.ShiftNameVN,
      totalMinute: 0,
      note: leaveReason,
    });
    enter(withLeaveTaken(entries, payload.entries));
    close();
  };
  return (
    <FaultPlace value={fault}>
      <SheetTitle>{Capitalize(dayjs(day).format('dddd, DD/MM/YYYY'))}</SheetTitle>
      <TabBar tabs={tabs} index={entries.tab} onIndex={(tab) => enter({ tab })} />
      <View style={[styles.tab, { height: height * 0.65 }]}>
        {entries.tab === 0 && (
          <PlanON
            stores={stores}
            onStore={put}
            reason={entries.reason}
            onReason={(reason) => enter({ reason, isReasonNew: !!reason })}
            onConfirm={confirmStoreTime}
          />
        )}
        {entries.tab === 1 && (
          <PlanOFF
            types={leaveTypes}
            leaveReason={entries.leaveReason}
            leaveType={entries.leaveType}
            onChange={enter}
            onConfirm={confirmLeave}
          />
        )}
        {entries.tab === 2 && (
          <EvidencePhotos
            shopId={0}
            day={dayNumber(day)}
            reportId={reportId}
            note={{ text: entries.photoNote, onChange: (photoNote) => enter({ photoNote }) }}
          />
        )}
      </View>
    </FaultPlace>
  );
}

/** Lets the user propose changes to a day. */
export const changeDay = registerSheet('sheetAdd', DayChangeSheet);

const styles = StyleSheet.create({ tab: { flexShrink: 1, paddingTop: space.m } });
