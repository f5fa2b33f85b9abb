import type { TodoTask } from './TaskAPI';

/** The tasks of a store on the phone. */
export interface Todo {
  /** What the server had last; the difference to `tasks` is what the user has done since. */
  served: readonly TodoTask[];
  tasks: readonly TodoTask[];
}

export const nothingToDo: Todo = { served: [], tasks: [] };

const textOf = (task: TodoTask) => JSON.stringify(task);

/** Removes the tasks of another list, each only once. */
function without(tasks: readonly TodoTask[], others: readonly TodoTask[]): TodoTask[] {
  const left = others.map(textOf);
  return tasks.filter((task) => {
    const at = left.indexOf(textOf(task));
    if (at >= 0) left.splice(at, 1);
    return at < 0;
  });
}

/** Merges the server's new list (`now`) with what the user has added, changed and deleted. */
export function withServed({ served, tasks }: Todo, now: readonly TodoTask[]): Todo {
  const own = without(without(tasks, served), now);
  return { served: now, tasks: inOrder([...without(now, without(served, tasks)), ...own]) };
}

export const isChanged = ({ served, tasks }: Todo) => JSON.stringify(served) !== JSON.stringify(tasks);

/** By status; tasks of one status keep their order. */
const inOrder = (tasks: TodoTask[]) => tasks.sort((one, other) => Number(one.statusId) - Number(other.statusId));

export const withTask = ({ served, tasks }: Todo, task: TodoTask): Todo => ({
  served,
  tasks: inOrder([...tasks, task]),
});

/** Removes the task and all equal ones. */
export const withoutTask = ({ served, tasks }: Todo, task: TodoTask): Todo => ({
  served,
  tasks: tasks.filter((one) => textOf(one) !== textOf(task)),
});

/** Changes the task itself, not another one of its name. */
export function withStatus({ served, tasks }: Todo, task: TodoTask, change: Partial<TodoTask>): Todo {
  const at = tasks.findIndex((one) => textOf(one) === textOf(task));
  return { served, tasks: tasks.map((one, index) => (index === at ? { ...one, ...change } : one)) };
}
