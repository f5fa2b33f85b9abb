import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { space, touch } from '@/Themes/tokens';

export const showTasks = registerSheet('attendanceTasks', TaskSheet);

/** What is to be done in the store before the check-out. */
function TaskSheet({ payload: tasks }: SheetProps<MenuItem[]>) {
  const { height } = useWindowDimensions();
  return (
    <View style={{ height: (height * 2) / 3 }}>
      <SheetTitle>Công việc phải hoàn thành</SheetTitle>
      <ScrollView contentContainerStyle={styles.list}>
        {tasks.map((task) => (
          <Task key={task.id} task={task} />
        ))}
      </ScrollView>
    </View>
  );
}

function Task({ task: { menuNameVN, taskDone, taskAlter } }: { task: MenuItem }) {
  const { success, warning, danger, grey, light, surface } = useColors();
  const isDone = taskDone === 1;
  const color = isDone ? success : taskDone === 2 ? warning : danger;
  // A report without a task does not prevent the check-out.
  const isAsked = taskDone !== null;
  return (
    <View style={[styles.task, { borderColor: surface }]}>
      <Icon name={isDone ? 'check-circle' : 'ellipse-outline'} size={20} color={isAsked ? color : grey} />
      <AppText style={styles.name}>{menuNameVN}</AppText>
      <AppText style={[styles.state, { color: readable(color, light) }]}>
        {isDone ? 'Đã hoàn thành' : (taskAlter ?? '')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: space.l, paddingBottom: space.xl },
  task: { minHeight: touch + space.s, flexDirection: 'row', alignItems: 'center', gap: space.m, borderBottomWidth: 1 },
  name: { flex: 1, fontWeight: '700' },
  state: { flexShrink: 1, fontStyle: 'italic', textAlign: 'right' },
});
