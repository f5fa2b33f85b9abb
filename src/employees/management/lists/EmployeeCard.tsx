import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { ManagedEmployee } from '@/storage/employee/Employee';
import { ColorRand } from '@/Themes/colors';
import { font, space } from '@/Themes/tokens';
import { AccountMark } from '../AccountMark';
import { Portrait } from '../Portrait';
import type { Look } from './looks';

interface Props {
  employee: ManagedEmployee;
  index: number;
  look: Look;
  onPress: () => void;
  /** What the buttons do, by their icons. */
  actions: Record<string, () => unknown>;
}

export function EmployeeCard({ employee, index, look, onPress, actions }: Props) {
  const { accent, surface, greylight } = useColors();
  return (
    <Card style={styles.card}>
      <Press onPress={onPress} style={styles.facts}>
        <View style={styles.head}>
          <Portrait employee={employee} size={64} color={ColorRand(index)} />
          <View style={styles.names}>
            <View style={styles.line}>
              <AppText style={styles.name}>{employee[look.name]}</AppText>
              <AccountMark status={employee.status} />
            </View>
            {look.head(employee).map((text) => (
              <AppText key={text} style={[styles.text, { color: greylight }]}>
                {text}
              </AppText>
            ))}
          </View>
        </View>
        {look.lines(employee).map(
          (text) =>
            !!text && (
              <AppText key={text} style={styles.text}>
                {text}
              </AppText>
            ),
        )}
      </Press>
      <View style={styles.actions}>
        {Object.entries(actions).map(([icon, act]) => (
          <ButtonAction
            key={icon}
            iconName={icon}
            iconSize={20}
            iconColor={accent}
            backgroundColor={surface}
            onPress={act}
          />
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: space.m, flexDirection: 'row' },
  facts: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingBottom: space.xs },
  names: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flexShrink: 1, fontSize: font.title, fontWeight: '700' },
  text: { fontSize: font.small },
  actions: { justifyContent: 'flex-end', gap: space.m },
});
