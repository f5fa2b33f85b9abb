import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toggled } from '@/components/chips/ChipBar';
import { SearchField } from '@/components/form/SearchField';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { Card } from '@/components/view/Card';
import { ConvertDateFromInt } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { phrase, plainFinder, searched } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import type { KPISummaryDay, KPISummaryEmployee, Summary } from './days';

/** The results of a day: in total, and of each employee. */
export function DayView({ day }: { day: KPISummaryDay }) {
  const [employees] = useState(() => listIn<KPISummaryEmployee>(day.listEmployees) ?? []);
  const [search, setSearch] = useState('');
  const [open, setOpen] = useState<readonly KPISummaryEmployee[]>([]);
  const found = searched(employees, search, ['EmployeeName', 'EmployeeCode'], plainFinder);
  const head = (
    <View style={styles.head}>
      <AppText role="heading" style={styles.title}>
        {`Bạn đang xem KPI ngày ${ConvertDateFromInt(day.dayInt, 'YYYYMMDD', 'dddd DD MMM, YYYY')}`}
      </AppText>
      <ViewSummary dataItem={day} />
      {employees.length > 0 && (
        <>
          <View style={styles.row}>
            <Icon name="users" size={16} />
            <AppText style={styles.name}>{` Số lượng nhân viên: ${found.length}`}</AppText>
          </View>
          <SearchField placeholder="Tìm kiếm" value={search} onChange={setSearch} />
        </>
      )}
    </View>
  );
  return (
    <GroupedList
      rows={found}
      search={search}
      header={head}
      empty={employees.length ? 'Không tìm thấy' : ''}
      extraData={open}
      renderRow={(employee, index) => (
        <EmployeeRow
          employee={employee}
          number={index + 1}
          isOpen={open.includes(employee)}
          onPress={() => setOpen(toggled(open, employee))}
        />
      )}
    />
  );
}

interface EmployeeRowProps {
  employee: KPISummaryEmployee;
  number: number;
  isOpen: boolean;
  onPress: () => void;
}

function EmployeeRow({ employee, number, isOpen, onPress }: EmployeeRowProps) {
  const { grayLight } = useColors();
  const { EmployeeName, EmployeeCode, TitleDate } = employee;
  return (
    <View style={[styles.employee, { borderColor: grayLight }]}>
      <Press aria-expanded={isOpen} onPress={onPress} style={styles.row}>
        <AppText style={styles.name}>{phrase`${number}. ${EmployeeName} - ${EmployeeCode}`}</AppText>
        {!!TitleDate && <AppText style={styles.line}>{`(${TitleDate})`}</AppText>}
        <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} size={14} />
      </Press>
      {isOpen && <ViewSummary dataItem={employee} />}
    </View>
  );
}

const ViewSummary = ({ dataItem }: { dataItem: Summary }) => (
  <Card>
    <AppText style={styles.line}>{dataItem.countStoreTitle}</AppText>
    <AppText style={styles.line}>{dataItem.countReportTitle}</AppText>
    <AppText style={styles.line}>{dataItem.countSellTitle}</AppText>
    <AppText style={styles.line}>{dataItem.totalAmountTitle}</AppText>
    <AppText style={styles.line}>{dataItem.averageTitle}</AppText>
    <AppText style={styles.line}>{dataItem.storeSellNewTitle}</AppText>
  </Card>
);

const styles = StyleSheet.create({
  head: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.s },
  title: { fontSize: font.title, fontWeight: '700' },
  row: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flex: 1, fontWeight: '600' },
  line: { fontSize: font.small },
  employee: { marginHorizontal: space.l, borderBottomWidth: StyleSheet.hairlineWidth, paddingBottom: space.xs },
});
