import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { Tabs } from '@/components/tabs/Tabs';
import { Card } from '@/components/view/Card';
import { ConvertDateFromInt } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import { type Kind, kinds } from './kinds';
import type { HistoryConfirmRow, HistoryConfirmTab } from './rows';

interface Props {
  tabs: readonly HistoryConfirmTab[];
  kind: Kind;
  onRefresh: () => void;
}

/** The decisions, in the tabs that the server makes. */
export function TopTabScroll({ tabs, kind, onRefresh }: Props) {
  const [index, setIndex] = useState(0);
  return (
    <Tabs
      tabs={tabs.map(({ tabName, tabData }, index) => ({ key: String(index), title: tabName, tabData }))}
      index={index}
      onIndex={setIndex}
      renderPage={({ tabData }) => (
        <Decided rows={listIn<HistoryConfirmRow>(tabData) ?? []} kind={kind} onRefresh={onRefresh} />
      )}
    />
  );
}

interface DecidedProps extends Pick<Props, 'kind' | 'onRefresh'> {
  rows: readonly HistoryConfirmRow[];
}

const Decided = ({ rows, kind, onRefresh }: DecidedProps) => (
  <GroupedList
    rows={rows}
    levels={[{ by: 'EmployeeId', title: ({ EmployeeName }) => EmployeeName ?? '' }]}
    onRefresh={onRefresh}
    renderRow={(row, index) => {
      const before = rows[index - 1];
      const isNewDay = before?.EmployeeId !== row.EmployeeId || before?.AuditDate !== row.AuditDate;
      return <DecidedCard row={row} kind={kind} showsDay={isNewDay} />;
    }}
  />
);

interface CardProps extends Pick<Props, 'kind'> {
  row: HistoryConfirmRow;
  showsDay: boolean;
}

function DecidedCard({ row, kind, showsDay }: CardProps) {
  const { accent, danger, light, tomato } = useColors();
  const [asked, reason, note] = kinds[kind].tells.map((field) => row[field]);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Icon name="store" size={15} color={accent} />
        <AppText style={styles.shop}>{row.ShopName}</AppText>
        {showsDay && (
          <AppText style={[styles.line, { color: readable(tomato, light) }]}>
            {ConvertDateFromInt(row.AuditDate, 'YYYYMMDD', 'D-MMM-YY')}
          </AppText>
        )}
      </View>
      {!!row.Address && <AppText style={styles.line}>{row.Address}</AppText>}
      {!!row.ShiftName && <AppText style={styles.line}>{row.ShiftName}</AppText>}
      {!!asked && <AppText>{asked}</AppText>}
      {!!reason && <AppText>{reason}</AppText>}
      {!!note && <AppText style={{ color: readable(danger, light) }}>{note}</AppText>}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginVertical: space.s, gap: space.xs },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  shop: { flex: 1, fontWeight: '700' },
  line: { fontSize: font.small },
});
