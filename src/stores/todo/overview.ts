import type { ListRow } from '@/storage/queries/masterLists';
import { type ShopTodoRow, type TodoTask, tasksIn } from './TaskAPI';

/** A line of the overview: a status, a store with tasks in it, or one of these tasks. */
export type Line =
  { status: ListRow } | { shop: ShopTodoRow; count: number; isShown: boolean } | { task: TodoTask; startsDay: boolean };

/** The tasks by status, then by store; those of the opened stores follow their heading. */
export function linesOf(
  statuses: readonly ListRow[],
  shops: readonly ShopTodoRow[],
  opened: readonly ShopTodoRow[],
): Line[] {
  const read = shops.map((shop) => ({ shop, tasks: tasksIn(shop) ?? [] }));
  return statuses.flatMap((status) => [
    { status },
    ...read.flatMap(({ shop, tasks }) =>
      linesOfShop(
        shop,
        tasks.filter((task) => Number(task.statusId) === status.id),
        opened.includes(shop),
      ),
    ),
  ]);
}

function linesOfShop(shop: ShopTodoRow, tasks: TodoTask[], isShown: boolean): Line[] {
  if (!tasks.length) return [];
  const shown = isShown ? tasks : [];
  return [
    { shop, count: tasks.length, isShown },
    ...shown.map((task, index) => ({ task, startsDay: task.taskDate !== tasks[index - 1]?.taskDate })),
  ];
}
