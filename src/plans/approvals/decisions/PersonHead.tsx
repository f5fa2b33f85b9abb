import { StyleSheet, View } from 'react-native';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import type { Request } from './rows';
import type { Way } from './ways';

interface Props {
  /** The employee's first request in the list. */
  row: Request;
  head: Way['head'];
}

/** The heading above the requests of an employee. */
export function PersonHead({ row, head }: Props) {
  const { accent, surface } = useColors();
  return (
    <View style={[styles.head, { backgroundColor: surface }]}>
      <AppText role="heading" style={[styles.name, { color: accent }]}>
        {`Nhân viên: ${row.employeeName ?? ''}`}
      </AppText>
      {head === 'leave' && <AppText>{`Phép tồn: ${row.phepTon ?? ''}`}</AppText>}
      {head === 'leave' && <AppText>{`Phép đã được duyệt: ${row.phepConfirm ?? ''}`}</AppText>}
      {head === 'counts' && isOn(row.isShowCount) && <Counts row={row} />}
    </View>
  );
}

function Counts({ row }: Pick<Props, 'row'>) {
  const { info, surface } = useColors();
  const counts = [
    [row.titleChangeShift, row.countChangeShift],
    [row.titleLate, row.countLate],
    [row.titleEarlier, row.countEarlier],
  ];
  return (
    <View style={styles.counts}>
      {counts.map(([title, count]) => (
        <View key={title} style={styles.count}>
          <AppText style={[styles.number, { color: readable(info, surface) }]}>{count}</AppText>
          <AppText style={styles.title}>{title}</AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: space.l, paddingVertical: space.m, gap: space.xs },
  name: { fontWeight: '700' },
  counts: { flexDirection: 'row', paddingTop: space.xs },
  count: { flex: 1, alignItems: 'center' },
  number: { fontSize: font.large, fontWeight: '700' },
  title: { fontSize: font.small, textAlign: 'center' },
});
