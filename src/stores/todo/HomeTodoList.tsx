import { ScrollView, StyleSheet } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { StatusTasks } from './StatusTasks';
import { type CreateTask, chooseStatus, createTask, type StatusChoice } from './sheets';
import { TaskAPI, type TodoTask } from './TaskAPI';
import { withoutTask, withStatus, withTask } from './todo';
import { OPEN, useStatuses } from './useStatuses';
import { useTodo } from './useTodo';

/** What is to be done at the store of the visit. */
export function HomeTodoList({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const { statuses, shown, turn, follow } = useStatuses();
  const { tasks, edit, state, load, maySend, send } = useTodo(visit);

  const create: CreateTask = (taskName) => {
    const { shopId, workDate: taskDate } = visit;
    const isColor = TaskAPI.colorStatus.OPEN;
    edit((now) => withTask(now, { statusId: OPEN, statusName: 'Hôm nay', taskName, isColor, shopId, taskDate }));
  };
  const changeStatus = async (task: TodoTask) => {
    const choice: StatusChoice = { statuses, chosen: task.statusName };
    const status = await chooseStatus(choice);
    if (!status?.id) return;
    const { id: statusId, name: statusName, isColor } = status;
    edit((now) => withStatus(now, task, { statusId, statusName, isColor }));
    follow(status);
  };
  return (
    <Page>
      <HeaderCustom
        isHome
        title="To-Do List"
        subTitle={visit.shopName}
        iconLeft="times"
        leftFunc={() => navigation.goBack()}
        iconMiddle="filter"
        middleFunc={turn}
        iconRight="cloud-upload-alt"
        rightFunc={maySend && send}
      />
      <ScrollView contentContainerStyle={styles.list}>
        {state === 'failed' && <EmptyState text="Chưa tải được danh sách công việc" onRetry={load} />}
        {tasks &&
          shown.map((status) => (
            <StatusTasks
              key={status.id}
              status={status}
              tasks={tasks.filter(({ statusId }) => Number(statusId) === status.id)}
              onCreate={() => void createTask(create)}
              onPress={changeStatus}
              onDelete={(task) => edit((now) => withoutTask(now, task))}
            />
          ))}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, list: { gap: space.m, padding: space.l } });
