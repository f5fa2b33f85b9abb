/*
 * Shows the user's own timesheet of one month as a striped list of labels and values.
 * `usePeriodData` starts with the current month and loads its lines through `ownLines`; the search
 * button in the header lets the user choose another month. `PeriodBody` gets the whole state of
 * the load and passes the rows on to the list. Nothing is calculated here: both texts of a line
 * are drawn as they come.
 */
import { StyleSheet, View } from 'react-native';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { usePeriodData } from '@/core/view/usePeriodData';
import { space, touch } from '@/Themes/tokens';
import { ownLines, type ReportLine } from './ownLines';

/** The employee's own timesheet of a month, in lines that the server makes. */
export function ReportTimeSheet({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  // No `onError` is passed: `ownLines` returns undefined for a status other than 200 instead of
  // throwing. A month that loads without lines is an empty array, so the two cases stay distinct.
  const lines = usePeriodData<MonthChoice, ReportLine[]>({ load: ownLines, initialPeriod: monthOf(new Date()) });
  return (
    <Page>
      <HeaderCustom
        title={phrase`${title}  ${lines.period.monthname}`}
        leftFunc={navigation.goBack}
        iconRight="search"
        rightFunc={() => lines.choose(chooseMonth)}
      />
      <PeriodBody of={lines} busyText="Cập nhật dữ liệu...">
        {(rows) => (
          <GroupedList rows={rows} renderRow={(line, index) => <Line line={line} isDark={index % 2 === 1} />} />
        )}
      </PeriodBody>
    </Page>
  );
}

/**
 * `isDark` comes from the position in the list: index 0 is light, index 1 is gray, and so on.
 */
function Line({ line, isDark }: { line: ReportLine; isDark: boolean }) {
  const { light, grayLight } = useColors();
  return (
    <View style={[styles.line, { backgroundColor: isDark ? grayLight : light }]}>
      <AppText style={styles.name}>{line.nameVN}</AppText>
      <AppText style={styles.value}>{line.colValue}</AppText>
    </View>
  );
}

/**
 * The label takes all the width that is left, which keeps the value at the right edge. `minHeight`
 * lets a line grow when a long label wraps.
 */
const styles = StyleSheet.create({
  line: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
  },
  name: { flex: 1 },
  value: { fontWeight: '700' },
});
