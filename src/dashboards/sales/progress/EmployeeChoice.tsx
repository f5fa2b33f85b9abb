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
  chosen: number | undefined;
  /** Hears at once; nothing when the chosen one is pressed again. */
  onChoose: (employeeId: number | undefined) => void;
}

/** Narrows the report to one employee. */
export function EmployeeChoice({ employees, onChoose, ...props }: Props) {
  const { height } = useWindowDimensions();
  const { primary, light, dark, surface } = useColors();
  // A sheet keeps what it was opened with.
  const [chosen, setChosen] = useState(props.chosen);
  const choose = (employeeId: number) => {
    const next = employeeId === chosen ? undefined : employeeId;
    setChosen(next);
    onChoose(next);
  };
  return (
    <View style={{ height: height * 0.3 }}>
      <FlashList
        data={employees}
        extraData={chosen}
        nestedScrollEnabled
        renderItem={({ item: { employeeId, employeeCode, employeeName } }) => {
          const isChosen = employeeId === chosen;
          const { fill, letters } = isChosen ? filled(primary) : { fill: light, letters: dark };
          return (
            <Press
              aria-pressed={isChosen}
              onPress={() => choose(employeeId)}
              style={[styles.employee, { backgroundColor: fill, borderColor: surface }]}
            >
              <AppText style={{ color: letters, fontSize: font.small }}>
                {phrase`${employeeCode} ${employeeName}`}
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
