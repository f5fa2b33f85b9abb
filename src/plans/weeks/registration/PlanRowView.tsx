import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { ChoiceBox } from '@/inputs/ChoiceBox';
import { space, touch } from '@/Themes/tokens';
import { AttendanceTiles } from './AttendanceTiles';
import type { WeekKind } from './kinds';
import { LateEarlySection } from './LateEarlySection';
import type { ShownRow } from './rows';
import { ShiftChangeSection } from './ShiftChangeSection';
import { ShiftNote } from './ShiftNote';
import type { useWeek } from './useWeek';

/** The open section of a row. Only one is open at a time. */
export type OpenSection = 'shift' | 'times' | undefined;

export interface SectionProps {
  row: ShownRow;
  week: ReturnType<typeof useWeek>;
  isOpen: boolean;
  onPress: () => void;
}

interface Props {
  row: ShownRow;
  kind: WeekKind;
  week: ReturnType<typeof useWeek>;
  open: OpenSection;
  onOpen: (section: OpenSection) => void;
  onShift: () => unknown;
  /** Without it the store cannot be changed. */
  onStore?: () => unknown;
  onPhotos: () => unknown;
}

/** A store on a day: its shift, and what can be asked for. */
export function PlanRowView({ row, kind, week, open, onOpen, onShift, onStore, onPhotos }: Props) {
  const section = (name: OpenSection) => ({
    row,
    week,
    isOpen: open === name,
    onPress: () => onOpen(open === name ? undefined : name),
  });
  const needsReason = kind.needsReasons && isOn(row.isNoteCopy) && row.shiftGroup === 'OFF';
  /** What is entered here could not be sent if the week can no longer be saved. */
  const isOpen = !!week.action;
  return (
    <Card style={styles.card}>
      <Store name={row.shopName} onPress={onStore} onPhotos={onPhotos} />
      {row.mayAsk ? (
        <>
          <View style={styles.shift}>
            <Icon name="clock" size={15} />
            <AppText style={styles.name}>{row.shiftTypeName || 'Chưa có ca làm việc'}</AppText>
          </View>
          <AttendanceTiles row={row} />
          <ShiftChangeSection {...section('shift')} onShift={onShift} />
          <LateEarlySection {...section('times')} />
        </>
      ) : (
        <>
          <ChoiceBox
            name="shiftType"
            icon="clock"
            value={row.shiftTypeName}
            hint="Chọn ca làm việc"
            isOpen={isOpen}
            onPress={onShift}
          />
          {needsReason && (
            <ShiftNote
              name="notes"
              label="Lý do nghỉ"
              note={row.notes}
              isMarked={false}
              isOpen={isOpen}
              onChange={(notes) => week.writeNotes(row, notes)}
            />
          )}
        </>
      )}
    </Card>
  );
}

interface StoreProps {
  name: string | null;
  onPress?: () => unknown;
  onPhotos: () => unknown;
}

function Store({ name, onPress, onPhotos }: StoreProps) {
  const { accent } = useColors();
  return (
    <View style={styles.store}>
      <Press disabled={!onPress} role={onPress ? 'button' : 'none'} onPress={onPress} style={styles.storeName}>
        <AppText style={styles.bold}>{name}</AppText>
        {onPress && <Icon name="chevron-down" size={14} color={accent} />}
      </Press>
      <Press aria-label="Hình ảnh xác minh" onPress={onPhotos} style={styles.photos}>
        <Icon name="camera" size={18} color={accent} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginVertical: space.xs, paddingVertical: space.s },
  store: { flexDirection: 'row', alignItems: 'center' },
  storeName: { flex: 1, minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
  bold: { flexShrink: 1, fontWeight: '700' },
  photos: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center', marginRight: -space.s },
  shift: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flex: 1 },
});
