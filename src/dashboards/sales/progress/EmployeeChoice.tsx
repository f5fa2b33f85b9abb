import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { font, space, touch } from '@/Themes/tokens';
import type { EmployeeProgress } from './progress';

interface Props {
  employees: readonly EmployeeProgress[];
  /** Is in the list even if the month has no data of this employee, so that the user can undo the choice. */
  chosen: EmployeeProgress | undefined;
  /** Called at every press; with undefined when the chosen employee is pressed again. */
  onChoose: (employee: EmployeeProgress | undefined) => void;
}

/** Narrows the report to one employee. */
export function EmployeeChoice({ employees, onChoose, ...props }: Props) {
  const { height } = useWindowDimensions();
  const { primary, light, dark, surface } = useColors();
  // An open sheet does not get new props, so it has its own state of the choice.
  const [first] = useState(props.chosen);
  const [chosen, setChosen] = useState(first?.employeeId);
  const choose = (employee: EmployeeProgress) => {
    const next = employee.employeeId === chosen ? undefined : employee;
    setChosen(next?.employeeId);
    onChoose(next);
  };
  const isMissing = first && !employees.some(({ employeeId }) => employeeId === first.employeeId);
  return (
    <View style={{ height: height * 0.3 }}>
      <FlashList
        data={isMissing ? [first, ...employees] : employees}
        extraData={chosen}
        nestedScrollEnabled
        renderItem={({ item }) => {
          const isChosen = item.employeeId === chosen;
          const { fill, ink } = isChosen ? filled(primary) : { fill: light, ink: dark };
          return (
            <Press
              aria-pressed={isChosen}
              onPress={() => choose(item)}
              style={[styles.employee, { backgroundColor: fill, borderColor: surface }]}
            >
              <AppText style={{ color: ink, fontSize: font.small }}>
                {phrase`${item.employeeCode} ${item.employeeName}`}
              </AppText>
            </Press>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  employee: { minHeight: touch, justifyContent: 'center', paddingHorizontal: space.l, borderBottomWidth: 1 },
});
