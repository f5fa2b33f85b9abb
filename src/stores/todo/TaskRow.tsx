import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';
import type { TodoTask } from './TaskAPI';

interface Props {
  task: TodoTask;
  /** Without it, the status of the task can't be changed. */
  onPress?: () => void;
  onDelete?: () => void;
}

export function TaskRow({ task, onPress, onDelete }: Props) {
  const { surface, grey, red } = useColors();
  return (
    <View style={[styles.row, { borderColor: surface }]}>
      <Press role={onPress && 'button'} disabled={!onPress} onPress={onPress} style={styles.task}>
        <View style={[styles.box, { borderColor: grey }]}>
          <View style={[styles.chip, { backgroundColor: task.isColor || grey }]} />
        </View>
        <AppText style={styles.name}>{task.taskName}</AppText>
      </Press>
      {onDelete && (
        <Press aria-label={`Xoá ${task.taskName}`} onPress={onDelete} style={styles.delete}>
          <Icon name="trash" size={16} color={red} />
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1 },
  task: {
    flex: 1,
    minHeight: touch + space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.s,
    paddingLeft: space.l,
  },
  box: { padding: 3, borderWidth: 1, borderRadius: 6 },
  chip: { width: 16, height: 16, borderRadius: 3 },
  name: { flex: 1 },
  delete: { width: touch + space.s, alignItems: 'center', justifyContent: 'center' },
});
