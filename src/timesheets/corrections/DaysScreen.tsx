/*
 * Shows days of the timesheet in one tab per status, for the latest days or for a picked month.
 * The lists come from the `days` prop, called `of` here, which holds them by status and also
 * loads, reloads and reports progress. The chosen tab selects one list, `itemsOf` turns it into
 * rows of employee heads and days, and `renderDay` adds what the calling screen wants below the
 * facts. Tab, month and opened employees are state of this screen; a new month is passed to
 * `of.show` as a range.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { ChipBar, toggled } from '@/components/chips/ChipBar';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { chooseMonth } from '@/components/period/MonthSheet';
import { Card } from '@/components/view/Card';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { DateFromInt, getDaysInMonth } from '@/core/format/dates';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { DayFacts } from './DayFacts';
import { type IssueDay, keyOf, latestDays, type Range, type Status, statuses } from './days';
import { type Employee, type Item, itemsOf } from './itemsOf';
import type { useDays } from './useDays';

interface Props extends ScreenProps<{ menuitem?: MenuItem } | undefined> {
  /** The title if the menu item has none. */
  title: string;
  /** The tabs, in their order. */
  shown: readonly Status[];
  days: ReturnType<typeof useDays>;
  /** Renders what the card of a day shows below the `DayFacts`. */
  renderDay: (day: IssueDay) => ReactElement;
}

/**
 * Year 2027 and month 7 give the start "202707", hence "20270701" to "20270731". The month must be
 * padded to keep eight digits; the last day needs no padding, as it has two digits in every month.
 */
const rangeOf = ({ year = 0, month = 0 }: MonthChoice): Range => {
  const start = `${year}${String(month).padStart(2, '0')}`;
  return { fromDate: `${start}01`, toDate: `${start}${getDaysInMonth(year, month)}` };
};

/** Days of the timesheet and their corrections by status, as the employee and the manager see them. */
export function DaysScreen({ navigation, route, title, shown, days: of, renderDay }: Props) {
  const { height } = useWindowDimensions();
  // The first of the `shown` tabs is open at the start; with an empty `shown` it is status 1.
  const [status, setStatus] = useState<Status>(shown[0] ?? 1);
  // Undefined until a month is chosen; until then the subtitle shows the range of `latestDays`.
  const [month, setMonth] = useState<MonthChoice>();
  // The ids of the employees whose heads were pressed open. `toggled` gives the next list on a
  // press.
  const [opened, setOpened] = useState<number[]>([]);
  // Undefined means there is no list for this status, which is not the same as an empty list: the
  // first shows `NoRows` with a retry, the second still goes to `GroupedList`.
  const days = of.days[status];

  // The result is settled in three steps: what the sheet returns on applying, else the last month
  // picked in it, else the month chosen before. If July was shown and the user taps August and
  // closes the sheet, August is loaded.
  const search = async () => {
    let chosen = month;
    // The picked month counts even if the user closes the sheet without "Áp dụng".
    const applied = await chooseMonth(month ?? monthOf(new Date()), (picked) => {
      chosen = picked;
    });
    chosen = applied ?? chosen;
    setMonth(chosen);
    // If there was never a choice, `chosen` is undefined and is passed on as it is instead of
    // being made into a range.
    await of.show(chosen && rangeOf(chosen));
  };
  const { fromDate, toDate } = month ? rangeOf(month) : latestDays();
  // An empty list has the count 0, which `||` turns into undefined, so its chip gets the same
  // count as one whose list isn't there.
  const tabs = statuses
    .filter(({ id }) => shown.includes(id))
    .map((tab) => ({ ...tab, count: of.days[tab.id]?.length || undefined }));
  // An item with an `employee` is a head; otherwise it is a day. `keyOf` joins status and
  // attendant id, so the card of a day gets another key once its status changes.
  const renderItem = ({ employee, day }: Item) =>
    employee ? (
      <EmployeeHead employee={employee} onPress={() => setOpened(toggled(opened, employee.employeeId))} />
    ) : (
      <Card key={keyOf(day)} style={styles.card}>
        <DayFacts day={day} />
        {renderDay(day)}
      </Card>
    );
  // Loading, no list and list exclude each other. `key={status}` mounts a new list for each tab,
  // so nothing of the old list's inner state carries over. `extraData` names what the rows depend
  // on besides `rows`: whether a change is running and which heads are open.
  return (
    <Page>
      <HeaderCustom
        title={route.params?.menuitem?.menuNameVN || title}
        subTitle={`${DateFromInt(fromDate)} - ${DateFromInt(toDate)}`}
        leftFunc={navigation.goBack}
        iconRight="calendar-alt"
        rightFunc={search}
      />
      <ChipBar
        chips={tabs}
        chosen={[status]}
        onPress={({ id }) => {
          setStatus(id);
          // An employee can appear under several statuses, so without this a group opened in one
          // tab would also be open in the next.
          setOpened([]);
        }}
      />
      <LoadingView isLoading={of.isLoading} title="Đang lấy dữ liệu" />
      {!of.isLoading && !days && <NoRows text="" isKnown={false} onRetry={of.reload} />}
      {!of.isLoading && days && (
        <GroupedList
          key={status}
          rows={itemsOf(days, status, opened)}
          extraData={[of.isChanging, opened]}
          renderRow={renderItem}
          onRefresh={of.reload}
          footer={<View style={{ height: height / 2 }} />}
        />
      )}
    </Page>
  );
}

interface HeadProps {
  employee: Employee;
  onPress: () => void;
}

function EmployeeHead({ employee: { name, count, isOpen }, onPress }: HeadProps) {
  // Undefined is not the same as false here: a head without `isOpen` can't be folded and is plain
  // text, while false is a closed group that can be pressed.
  if (isOpen === undefined) return <AppText style={styles.person}>{name}</AppText>;
  return (
    <Press aria-expanded={isOpen} onPress={onPress} style={styles.group}>
      <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} size={14} />
      <AppText style={styles.name}>{name}</AppText>
      <AppText style={styles.count}>{count}</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginBottom: space.m },
  person: { fontSize: font.title, fontWeight: '700', paddingHorizontal: space.l, paddingVertical: space.s },
  group: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.m, paddingHorizontal: space.l },
  name: { flex: 1, fontWeight: '700' },
  count: { fontWeight: '700' },
});
