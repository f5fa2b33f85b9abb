import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { OfficeConfirmEmployee } from '@/storage/plans/WorkingPlanAPI';
import { namedColor } from '@/Themes/palettes';
import { font, space } from '@/Themes/tokens';
import { type AskedRow, chipsOf } from './days';

interface Props {
  row: AskedRow;
  onPress: (employee: OfficeConfirmEmployee) => void;
}

/** The requests of an employee for a day. */
export const ViewSummaryConfirm = ({ row: { day, isFirst, employee }, onPress }: Props) => (
  <View style={styles.row}>
    {isFirst && (
      <AppText role="heading" style={styles.date}>
        {day.dateView}
      </AppText>
    )}
    {employee && (
      <Card onPress={() => onPress(employee)}>
        <AppText style={styles.name}>{phrase`${employee.EmployeeCode} - ${employee.EmployeeName}`}</AppText>
        <SummaryByEmployee employee={employee} />
      </Card>
    )}
  </View>
);

function SummaryByEmployee({ employee }: { employee: OfficeConfirmEmployee }) {
  const colors = useColors();
  return (
    <View style={styles.chips}>
      {chipsOf(employee).map(({ IconStatus, ColorStatus, TitleTypeChange, ChangeValue }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the requests keep their order
        <View key={index} style={styles.chip}>
          <Icon
            name={IconStatus ?? ''}
            type="material"
            size={18}
            color={readable(namedColor(ColorStatus, colors) ?? colors.dark, colors.light)}
          />
          <View style={styles.texts}>
            <AppText style={styles.kind}>{TitleTypeChange}</AppText>
            <AppText style={styles.value}>{ChangeValue}</AppText>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: space.s, paddingHorizontal: space.l, paddingBottom: space.s },
  date: { fontWeight: '700', fontStyle: 'italic', paddingTop: space.s },
  name: { fontWeight: '600' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.l, rowGap: space.s },
  chip: { flexDirection: 'row', gap: space.s },
  texts: { flexShrink: 1 },
  kind: { fontSize: font.small, fontWeight: '700' },
  value: { fontSize: font.small },
});
