import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CalendarSelected } from '@/components/calendar/CalendarSelected';
import type { MonthChoice } from '@/components/calendar/monthChoice';
import { FormGroup } from '@/components/form/FormGroup';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { ToastError } from '@/core/overlay/toasts';
import { useLater } from '@/core/view/useLater';
import { usePeriodData } from '@/core/view/usePeriodData';
import type { KPIEmployeeRow, KPIScoringLists, KPIStoreRow } from '@/storage/dashboard/kpiRequests';
import { space } from '@/Themes/tokens';
import { ChooserRow, isStore } from './ChooserRow';
import { everybody, findEmployees, isLater, scoringDay, storeOf } from './people';

/** Who is scored, where, and for which day (YYYYMMDD). */
export interface Scored {
  employee?: KPIEmployeeRow;
  store?: Partial<KPIStoreRow>;
  day: string;
  /** JSON: a `ConfigTableData`. */
  titles?: string | null;
  /** The scores were sent. They are locked until the user chooses an employee or another day. */
  isSent?: boolean;
}

/** What the user has chosen in the sheet, so that it opens in the same state again. */
export interface ChooserState {
  /** The scored day, "YYYY-MM-DD". A monthly scoring uses `scoringDay` instead. */
  day: string;
  month: MonthChoice;
  store?: KPIStoreRow;
  /** The employees of the store are listed. */
  isInside?: boolean;
}

export interface Chooser {
  /** Employees are scored for each of their stores. */
  isByStore: boolean;
  isMonthly?: boolean;
  /** Future days can't be scored. */
  onlyPast?: boolean;
  onDay?: (day: string) => unknown;
}

interface Payload extends Chooser {
  state: ChooserState;
  onState: (change: Partial<ChooserState>) => void;
  listsOf: (month: MonthChoice) => Promise<KPIScoringLists | undefined>;
}

function ChooserSheet({ payload, close }: SheetProps<Payload, Scored>) {
  const { isByStore, isMonthly, onlyPast, onDay, listsOf } = payload;
  const { height } = useWindowDimensions();
  const [state, setState] = useState(payload.state);
  const [search, setSearch] = useState('');
  const wanted = useLater(search);
  const go = (change: Partial<ChooserState>) => {
    setState((known) => ({ ...known, ...change }));
    payload.onState(change);
  };
  const lists = usePeriodData({
    load: async (month: MonthChoice) => {
      const found = await listsOf(month);
      if (found) go({ month });
      return found;
    },
    initialPeriod: state.month,
    onError: ToastError,
  });

  const pickMonth = async (month: MonthChoice, onPick: (month: MonthChoice) => void) => {
    const picked = await chooseMonth(month, onPick);
    if (!picked) return;
    if (!isLater(picked)) return picked;
    ToastError('Bạn không được chấm KPI lớn hơn tháng hiện tại!!');
  };
  const pickDay = (day: string) => {
    go({ day });
    return onDay?.(day);
  };
  const press = (row: KPIStoreRow | KPIEmployeeRow, found: KPIScoringLists) => {
    if (isStore(row)) return go({ store: row, isInside: true });
    const store = isByStore ? storeOf(row, state.store, found) : undefined;
    go({ isInside: false });
    const day = isMonthly ? scoringDay(lists.period) : dayjs(state.day).format('YYYYMMDD');
    close({ employee: row, store, day, titles: found.employees[0]?.configTableData });
  };
  const rowsOf = (found: KPIScoringLists): readonly (KPIStoreRow | KPIEmployeeRow)[] => {
    if (wanted) return findEmployees(found, wanted);
    if (!isByStore) return everybody(found);
    return state.isInside ? found.employees.filter(({ shopId }) => shopId === state.store?.shopId) : found.stores;
  };
  return (
    <View style={[styles.sheet, { height: height * 0.85 }]}>
      {isMonthly ? (
        <FormGroup
          title="Tháng chấm điểm"
          value={phrase`${lists.period.monthname} - ${lists.period.yearname}`}
          iconRight="calendar-alt"
          rightFunc={() => void lists.choose(pickMonth)}
        />
      ) : (
        <DayField day={state.day} onlyPast={onlyPast} onDay={pickDay} />
      )}
      <SearchField placeholder="Tìm kiếm" value={search} onChange={setSearch} />
      {state.isInside && !wanted && (
        <Button
          kind="quiet"
          icon="chevron-left"
          title={phrase`CH: (${state.store?.shopCode}) - ${state.store?.shopName}`}
          onPress={() => go({ isInside: false })}
        />
      )}
      <PeriodBody of={lists} busyText="Đang cập nhật dữ liệu">
        {(found) => (
          <GroupedList
            rows={rowsOf(found)}
            id="shopId"
            renderRow={(row, index) => (
              <ChooserRow
                row={row}
                number={isMonthly && index + 1}
                lists={isByStore ? undefined : found}
                onPress={() => press(row, found)}
              />
            )}
          />
        )}
      </PeriodBody>
    </View>
  );
}

interface DayFieldProps {
  day: string;
  onlyPast?: boolean;
  onDay: (day: string) => void;
}

function DayField({ day, onlyPast, onDay }: DayFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const pick = (picked: string) => {
    setOpen(false);
    onDay(picked);
  };
  return (
    <>
      <FormGroup title="Ngày chấm điểm" value={day} iconRight="calendar-alt" rightFunc={() => setOpen(!isOpen)} />
      {isOpen && <CalendarSelected isBetween={false} disibleFuture={onlyPast} defaultDate={day} onChangeData={pick} />}
    </>
  );
}

/** Asks for an employee. If employees are scored for each store, the stores are listed first. */
export const chooseEmployee = registerSheet('sheetFilterKPI', ChooserSheet);

const styles = StyleSheet.create({ sheet: { flexShrink: 1, gap: space.s, paddingHorizontal: space.l } });
