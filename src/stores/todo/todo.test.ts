import type { ListRow } from '@/storage/queries/masterLists';
import { linesOf } from './overview';
import type { TodoTask } from './TaskAPI';
import { type Todo, withoutTask, withServed, withStatus, withTask } from './todo';

const task = (taskName: string, statusId = 1, taskDate = 20270101) => ({ taskName, statusId, taskDate }) as TodoTask;
const [a, b, c, typed] = [task('A'), task('B'), task('C', 2), task('typed')];
const names = ({ tasks }: Todo) => tasks.map(({ taskName, statusId }) => taskName + statusId);

test.each<[string, Todo, TodoTask[], string[]]>([
  ['a task typed before the list arrived', { served: [], tasks: [typed] }, [a, c], ['A1', 'typed1', 'C2']],
  ['a deleted task', { served: [a, b], tasks: [b] }, [a, b, c], ['B1', 'C2']],
  ['a changed status', { served: [a, b], tasks: [b, task('A', 2)] }, [a, b, c], ['B1', 'C2', 'A2']],
  ['a task that the server already has', { served: [], tasks: [typed] }, [typed, a], ['typed1', 'A1']],
  ['a task that somebody else deleted', { served: [a, b], tasks: [a, b] }, [b], ['B1']],
])("the server's new list is merged with %s", (_, todo, served, expected) => {
  expect(names(withServed(todo, served))).toEqual(expected);
});

test('tasks with the same name are told apart by their day, and equal tasks are deleted together', () => {
  const todo = { served: [], tasks: [a, task('A', 1, 20270102), b, task('B')] };
  expect(withStatus(todo, task('A', 1, 20270102), { statusId: 3 }).tasks[1]?.statusId).toBe(3);
  expect(names(withoutTask(todo, b))).toEqual(['A1', 'A1']);
  expect(names(withTask({ served: [], tasks: [a, c] }, b))).toEqual(['A1', 'B1', 'C2']);
});

test('the overview lists the stores by status, and the tasks of opened stores by day', () => {
  const shop = (shopName: string, tasks?: TodoTask[]) => ({ shopName, dataTask: tasks && JSON.stringify(tasks) });
  const shops = [
    shop('One', [a, task('A2', 1, 20270102), b, c]),
    shop('Two'),
    { shopName: 'Three', dataTask: 'no list' },
  ];
  const lines = linesOf([{ id: 1 }, { id: 2 }, { id: 3 }] as ListRow[], shops, shops.slice(0, 1));
  const texts = lines.map((line) => {
    if ('status' in line) return `# ${line.status.id}`;
    return 'shop' in line
      ? `${line.shop.shopName} ${line.count}`
      : `${line.startsDay ? '* ' : ''}${line.task.taskName}`;
  });
  expect(texts).toEqual(['# 1', 'One 3', '* A', '* A2', '* B', '# 2', 'One 1', '* C', '# 3']);
});
