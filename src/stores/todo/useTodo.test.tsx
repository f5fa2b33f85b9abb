import { act, renderHook, waitFor } from '@testing-library/react-native';
import { keyValue } from '@/platform/keyValue';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import type { TodoTask } from './TaskAPI';
import { withTask } from './todo';
import { useTodo } from './useTodo';

jest.mock('@/core/overlay/toasts');

const task = (taskName: string) => ({ taskName, statusId: 1 }) as TodoTask;
const list = (...names: string[]) => ({ statusId: 200, data: [{ dataTask: JSON.stringify(names.map(task)) }] });

/** The server's answers, one after another, and the lists it was sent. */
const answers: unknown[] = [];
const sent: string[][] = [];

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  answers.length = sent.length = 0;
  globalThis.fetch = async (_, options) => {
    if (options?.body) {
      const { dataTask } = JSON.parse(String(options.body));
      sent.push(JSON.parse(dataTask).map(({ taskName }: TodoTask) => taskName));
    }
    return new Response(JSON.stringify(await answers.shift()));
  };
});

const open = async () => {
  const { result, unmount } = await renderHook(() => useTodo({ shopId: 5 }));
  await waitFor(() => expect(result.current.tasks).toBeDefined());
  const names = () => result.current.tasks?.map(({ taskName }) => taskName);
  const add = (name: string) => act(async () => result.current.edit((now) => withTask(now, task(name))));
  const send = () => act(() => result.current.send());
  return { todo: () => result.current, names, add, send, unmount };
};

test('nothing can be sent before the list is loaded, and a late list keeps tasks that were just typed', async () => {
  let answer = (_: unknown) => undefined as unknown;
  answers.push({ statusId: 500 }, new Promise((resolve) => (answer = resolve)), { status: 200 });
  const { todo, names, add, send } = await open();
  await waitFor(() => expect(todo().state).toBe('failed'));
  expect(todo().maySend).toBe(false);

  await act(async () => void todo().load());
  await add('typed');
  expect(todo().maySend).toBe(false);
  await act(async () => answer(list('A')));
  await waitFor(() => expect(names()).toEqual(['A', 'typed']));
  await send();
  expect(sent).toEqual([['A', 'typed']]);
});

test('unsent tasks are there when the screen opens again, even after a sign-out, until they are sent', async () => {
  const { data } = list('C');
  answers.push(list('A'), { status: 100 }, list('A', 'B'), { status: 200 }, { data });
  const first = await open();
  await first.add('typed');
  await first.send();
  await first.unmount();
  await keyValue.clear();

  const second = await open();
  await waitFor(() => expect(second.names()).toEqual(['A', 'B', 'typed']));
  await second.send();
  await second.unmount();
  const third = await open();
  await waitFor(() => expect(third.names()).toEqual(['C']));
});
