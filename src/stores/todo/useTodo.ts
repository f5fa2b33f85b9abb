import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import type { WorkInfo } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { keepTodo, keptTodo } from './draft';
import { TaskAPI } from './TaskAPI';
import { nothingToDo, type Todo, withServed } from './todo';

/**
 * The to-do list of the visited store. Unsent changes are kept when the screen closes, and when the server's list is
 * loaded.
 */
export function useTodo(visit: Partial<WorkInfo>) {
  const [todo, setTodo] = useState<Todo>();
  /** A send replaces the server's list, so the list has to be loaded first. */
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const latest = useRef(nothingToDo);
  const show = (next: Todo) => {
    latest.current = next;
    setTodo(next);
  };
  const edit = (change: (now: Todo) => Todo) => {
    show(change(latest.current));
    void keepTodo(visit, latest.current);
  };

  const load = async () => {
    setState('loading');
    const served = await TaskAPI.ToDoList(visit);
    if (served) edit((now) => withServed(now, served));
    setState(served ? 'loaded' : 'failed');
  };
  const open = useEffectEvent(async () => {
    show(await keptTodo(visit));
    await load();
  });
  useEffect(() => void open(), []);

  const [busy, run] = useBusy();
  const send = () =>
    run(async () => {
      const sent = latest.current.tasks;
      const reply = await TaskAPI.UploadToDoList(visit, sent);
      const isAccepted = statusOf(reply) === 200;
      (isAccepted ? ToastSuccess : ToastError)(textOf(reply), '', 'top');
      if (isAccepted) edit(({ tasks }) => ({ served: sent, tasks }));
    });

  return { tasks: todo?.tasks, edit, state, load, maySend: state === 'loaded' && !busy, send };
}
