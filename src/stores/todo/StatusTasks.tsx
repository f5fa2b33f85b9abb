import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import type { ListRow } from '@/storage/queries/masterLists';
import { radius, touch } from '@/Themes/tokens';
import { StatusStrip } from './StatusStrip';
import type { TodoTask } from './TaskAPI';
import { TaskRow } from './TaskRow';
import { OPEN } from './useStatuses';

interface Props {
  status: ListRow;
  tasks: readonly TodoTask[];
  onCreate: () => void;
  onPress: (task: TodoTask) => void;
  onDelete: (task: TodoTask) => void;
}

/** The tasks of a status. Only open tasks can be added and deleted. */
export function StatusTasks({ status, tasks, onCreate, onPress, onDelete }: Props) {
  const { light, surface } = useColors();
  const isOpen = status.id === OPEN;
  return (
    <View style={[styles.group, { backgroundColor: light, borderColor: surface }]}>
      <StatusStrip status={status} count={tasks.length} action={isOpen && <CreateButton onPress={onCreate} />} />
      {tasks.map((task, index) => (
        <TaskRow
          // biome-ignore lint/suspicious/noArrayIndexKey: tasks have no id
          key={index}
          task={task}
          onPress={() => onPress(task)}
          onDelete={isOpen ? () => onDelete(task) : undefined}
        />
      ))}
    </View>
  );
}

function CreateButton({ onPress }: { onPress: () => void }) {
  const { white } = useColors();
  return (
    <Press aria-label="Thêm công việc" onPress={onPress} style={styles.create}>
      <Icon type="ionicon" name="add" size={26} color={white} />
    </Press>
  );
}

const styles = StyleSheet.create({
  group: { borderRadius: radius.m, borderWidth: 1, overflow: 'hidden' },
  create: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
