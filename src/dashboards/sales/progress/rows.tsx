import { StyleSheet, View } from 'react-native';
import { ProgressBarCustom } from '@/components/form/ProgressBarCustom';
import { Icon } from '@/components/icon/Icon';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { font, radius, space, touch } from '@/Themes/tokens';
import { TableLine } from '../../parts/FigureTable';
import { DashboardSynthesis } from '../../statistics/synthesis/DashboardSynthesis';
import { attendancePercent, type EmployeeProgress, type Line, type Store } from './progress';

const columns = {
  targets: [{ share: 30 }, { share: 25 }, { share: 25 }, { share: 20 }],
  sales: [{ share: 50 }, { share: 25 }, { share: 25 }],
};

export function LineView({ line, onOpen }: { line: Line; onOpen: (store: Store) => void }) {
  const { light } = useColors();
  switch (line.kind) {
    case 'employee':
      return <EmployeeHead employee={line.employee} />;
    case 'store':
      return <StoreLine {...line} onPress={() => onOpen(line.store)} />;
    case 'synthesis':
      return (
        <View style={[styles.synthesis, { backgroundColor: light }]}>
          <DashboardSynthesis info={line.info} />
        </View>
      );
    case 'gap':
      return <View style={styles.gap} />;
    default:
      return (
        <TableLine
          isWide
          columns={columns[line.kind]}
          cells={line.cells}
          textStyle={line.isHead ? styles.head : undefined}
          style={{ backgroundColor: light }}
        />
      );
  }
}

function EmployeeHead({ employee: { employeeName, attendance } }: { employee: EmployeeProgress }) {
  const { light, success, yellowdark } = useColors();
  const percent = attendance && attendancePercent(attendance);
  return (
    <View style={[styles.employee, { backgroundColor: light }]}>
      <View style={styles.line}>
        <View style={[styles.badge, { backgroundColor: yellowdark }]}>
          <Icon name="user" size={15} color={filled(yellowdark).ink} />
        </View>
        <AppText role="heading" style={styles.name}>
          {employeeName}
        </AppText>
      </View>
      {attendance && (
        <AppText style={styles.caption}>
          {phrase`${attendance.groupName}: ${attendance.actual ?? 0}/${attendance.target ?? 0}`}
        </AppText>
      )}
      {percent !== undefined && <PercentBar percent={percent} color={success} />}
    </View>
  );
}

interface StoreProps {
  store: Store;
  isOpen: boolean;
  onPress: () => void;
}

/** The progress of a store; a press shows its sales. */
function StoreLine({ store: { row }, isOpen, onPress }: StoreProps) {
  const { accent, light, yellowdark } = useColors();
  return (
    <View style={[styles.store, { backgroundColor: light }]}>
      <AppText style={styles.caption}>{` ${row.titleTarget ?? ''}${row.valueTarget ?? ''}`}</AppText>
      <PercentBar percent={Number(row.tPercent) || 0} color={yellowdark} />
      <Press aria-expanded={isOpen} onPress={onPress} style={[styles.line, styles.press]}>
        <Icon name="store" size={18} color={accent} />
        <AppText style={[styles.name, { color: accent }]}>{row.shopName}</AppText>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={14} color={accent} />
      </Press>
    </View>
  );
}

function PercentBar({ percent, color }: { percent: number; color: string }) {
  const { dark } = useColors();
  // The figure is in the middle, where a bar of more than 50 % is behind it.
  const ink = percent > 50 ? filled(color).ink : dark;
  return <ProgressBarCustom viewPercent progressValue={percent} colorPercent={color} colorValuePercent={ink} />;
}

const styles = StyleSheet.create({
  head: { fontWeight: '700' },
  synthesis: { paddingBottom: space.s },
  gap: { height: space.s },
  employee: { gap: space.s, marginTop: space.m, paddingHorizontal: space.l, paddingVertical: space.m },
  store: { gap: space.s, paddingHorizontal: space.l, paddingTop: space.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  press: { minHeight: touch },
  badge: { width: 32, height: 32, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1, fontWeight: '700' },
  caption: { fontSize: font.small, fontWeight: '600', textAlign: 'center' },
});
