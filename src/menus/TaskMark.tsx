import { View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';

interface Props {
  report: MenuItem;
  size: number;
  /** Shows reports with `taskDone` 2 in the warning colour. */
  warns?: boolean;
}

/** Whether a report is done. */
export function TaskMark({ report: { taskDone }, size, warns }: Props) {
  const { success, warning, danger } = useColors();
  const isDone = taskDone === 1;
  const open = warns && taskDone === 2 ? warning : danger;
  return (
    <View role="img" aria-label={isDone ? 'Đã hoàn thành' : 'Chưa hoàn thành'}>
      <Icon
        type="ionicon"
        name={isDone ? 'checkmark-circle' : 'ellipse-outline'}
        size={size}
        color={isDone ? success : open}
      />
    </View>
  );
}
