import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { TitledCard } from '../../parts/TitledCard';
import type { StatisticProps } from '../types';
import { type PlannedDay, showPlan } from './PlanSheet';
import { type PlannedPerson, shiftOf } from './shift';

/** The employees who are planned for the store. A press shows the days of one employee. */
export const DashboardWorkingPlan = ({ info }: StatisticProps) => (
  <TitledCard icon="list" title={info.chartName}>
    {listIn<PlannedPerson>(info.chartData)?.map((person, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: shifts without an employee have no id of their own
      <Person key={index} person={person} index={index + 1} />
    ))}
  </TitledCard>
);

function Person({ person, index }: { person: PlannedPerson; index: number }) {
  const { surface, greylight } = useColors();
  const shift = shiftOf(person);
  return (
    <Press
      onPress={() => void showPlan(listIn<PlannedDay>(person.DataPlan) ?? [])}
      style={[styles.person, { borderColor: surface }]}
    >
      <View style={styles.line}>
        <AppText style={styles.name}>{`${index}. ${person.FullName ?? ''}`}</AppText>
        <AppText style={styles.category}>{person.CategoryName}</AppText>
      </View>
      {!!shift && (
        <View style={styles.line}>
          <Icon name="calendar-alt" size={13} color={greylight} />
          <AppText style={{ color: greylight, fontSize: font.small }}>{shift}</AppText>
        </View>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  person: { minHeight: touch, justifyContent: 'center', gap: space.xs, paddingVertical: space.s, borderTopWidth: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flex: 7 },
  category: { flex: 3, fontSize: font.small, fontWeight: '700', textAlign: 'right' },
});
