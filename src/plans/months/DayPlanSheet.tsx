import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useSheetEntries } from '@/components/sheets/useSheetEntries';
import { Button } from '@/components/view/Button';
import { runChecks } from '@/core/checks/checks';
import { ConvertDateFromInt } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import type { MonthPlan, MonthPlanDay, MonthPlanEntry } from '@/storage/plans/WorkingPlanAPI';
import type { Id } from '@/storage/rawReports/rawReports';
import { font, space, touch } from '@/Themes/tokens';
import { type DayChoice, dayChecks, entriesFor, isEntered } from './dayChoice';
import type { ShopOnMap } from './map/MapPlan';
import { isLocked, isReadOnly, type Settings } from './month';
import { OFFPlan } from './OFFPlan';
import { ONPlan } from './ONPlan';

interface DayPayload {
  day: MonthPlanDay;
  plan: MonthPlan;
  /** The choice when the day was opened, and the current one. They may differ when the user comes back from the map. */
  opened: DayChoice;
  choice: DayChoice;
  settings: Settings;
  employeeId: Id;
}

/** What the sheet returns: the entries if the user has confirmed, or the stores if they open the map. */
type Left = { choice: DayChoice } & ({ entries: MonthPlanEntry[] } | { shops: ShopOnMap[] });

/**
 * With less height, for example over a keyboard, the kind of day and the shifts are hidden to leave room for the list.
 */
const enough = 400;

function DayPlanSheet({ payload, close, hold }: SheetProps<DayPayload, Left>) {
  const { day, plan, opened, settings, employeeId } = payload;
  const { height } = useWindowDimensions();
  const [isLow, setLow] = useState(false);
  const [choice, setChoice] = useState(payload.choice);
  const change = (part: Partial<DayChoice>) => setChoice((known) => ({ ...known, ...part }));
  const isOpen = !isReadOnly(day);
  useSheetEntries({ close, hold, hasEntries: isOpen && isEntered(choice, opened) });

  const entries = entriesFor(choice, { shifts: plan.shifts, employeeId });
  const isWork = choice.mode === 'ON';
  const confirm = async () => {
    if (await runChecks(dayChecks, { ...choice, ...settings })) close({ choice, entries });
  };
  const end = isOpen ? (
    <Button
      title={`${isWork ? `(${entries.length})` : ''}Xác nhận ${choice.code ? `(${choice.code})` : ''}`}
      disabled={!entries.length}
      onPress={confirm}
      style={styles.confirm}
    />
  ) : (
    <AppText style={styles.closed}>Ngày này đã khoá</AppText>
  );
  return (
    <View
      onLayout={({ nativeEvent }) => setLow(nativeEvent.layout.height < enough)}
      style={[styles.sheet, { height: height * 0.83 }]}
    >
      <SheetTitle>{`Bạn đang xem lịch ${ConvertDateFromInt(day.dayInt, 'YYYYMMDD', 'dddd DD MMM, YYYY')}`}</SheetTitle>
      {!isLow && <Modes mode={choice.mode} onMode={(mode) => change({ mode, code: null })} />}
      {isWork ? (
        <ONPlan
          plan={plan}
          choice={choice}
          isLocked={isLocked(plan)}
          isSingleStore={settings.isSingleStore}
          isLow={isLow}
          onChange={change}
          onMap={(shops) => close({ choice, shops })}
        >
          {end}
        </ONPlan>
      ) : (
        <>
          <OFFPlan shifts={plan.shifts} choice={choice} isOpen={isOpen} onChange={change} />
          <View style={styles.end}>{end}</View>
        </>
      )}
    </View>
  );
}

/** Lets the user plan a day. Returns undefined if they dismiss the sheet. */
export const planDay = registerSheet('monthDayPlan', DayPlanSheet);

interface ModesProps {
  mode: DayChoice['mode'];
  onMode: (mode: DayChoice['mode']) => void;
}

function Modes({ mode, onMode }: ModesProps) {
  const { success, danger, light, greylight, grayLight } = useColors();
  const tabs = [
    { key: 'ON', title: 'Đi làm', color: readable(success, light) },
    { key: 'OFF', title: 'Nghỉ(Off)', color: readable(danger, light) },
  ] as const;
  return (
    <View role="tablist" style={styles.modes}>
      {tabs.map(({ key, title, color }) => {
        const isActive = key === mode;
        return (
          <Press
            key={key}
            role="tab"
            aria-selected={isActive}
            onPress={() => onMode(key)}
            style={[styles.mode, { borderColor: isActive ? color : grayLight }]}
          >
            <AppText style={[styles.modeName, { color: isActive ? color : greylight }]}>{title}</AppText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  modes: { flexDirection: 'row' },
  mode: { flex: 1, minHeight: touch, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 2 },
  modeName: { fontWeight: '700' },
  end: { flexDirection: 'row', paddingHorizontal: space.l, paddingVertical: space.s },
  confirm: { flex: 1 },
  closed: { flex: 1, fontSize: font.small, textAlign: 'center', paddingVertical: space.m },
});
