import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/components/form/Toggle';
import { Icon } from '@/components/icon/Icon';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { CoachingEmployeeRow } from '@/storage/library/coaching';
import { space, touch } from '@/Themes/tokens';
import { evaluationsOf, isChosen } from './scores';

interface Props {
  employee: CoachingEmployeeRow;
  /** Opens the criteria of the employee. */
  onOpen: () => void;
  onChoose: (index: number, isSelected: boolean) => void;
}

/** An employee with the evaluations to choose from. */
export function EmployeeCard({ employee, onOpen, onChoose }: Props) {
  const { accent, success, surface } = useColors();
  const isSent = isOn(employee.isUploaded);
  const evaluations = evaluationsOf(employee);
  return (
    <Card style={styles.card}>
      <Press onPress={onOpen} style={[styles.head, { borderColor: surface }]}>
        <AppText style={styles.name}>{phrase`${employee.EmployeeCode} - ${employee.EmployeeName}`}</AppText>
        {isSent && <Badge text="Đã gửi" color={success} />}
        {!isSent && evaluations.some(isChosen) && <AppText style={{ color: accent }}>Chấm điểm</AppText>}
        <Icon name="chevron-right" size={16} color={accent} />
      </Press>
      {evaluations.map((evaluation, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the evaluations of an employee never move
        <View key={index} style={styles.line}>
          <AppText style={styles.label}>{evaluation.GroupName}</AppText>
          <Toggle
            label={evaluation.GroupName ?? undefined}
            on={isChosen(evaluation)}
            disabled={isSent}
            onTurn={(isSelected) => onChoose(index, isSelected)}
          />
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0, marginHorizontal: space.l, marginTop: space.m, paddingVertical: space.s },
  head: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.m, borderBottomWidth: 1 },
  name: { flex: 1, fontWeight: '700' },
  line: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.m },
  label: { flex: 1 },
});
