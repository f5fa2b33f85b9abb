import { listIn, recordIn } from '@/core/format/read';
import type { WorkInfo } from '@/core/state/types';
import { keyValue } from '@/platform/keyValue';
import { isChanged, type Todo } from './todo';

type Visit = Partial<Pick<WorkInfo, 'shopId'>>;

const keyOf = ({ shopId }: Visit) => `TODOLIST ${shopId}`;

/** Keeps what the server does not have yet. */
export const keepDraft = (visit: Visit, todo: Todo) =>
  isChanged(todo) ? keyValue.set(keyOf(visit), JSON.stringify(todo)) : keyValue.remove(keyOf(visit));

export async function readDraft(visit: Visit): Promise<Todo> {
  const kept = recordIn<Todo>(await keyValue.get(keyOf(visit)));
  return { served: listIn(kept?.served) ?? [], tasks: listIn(kept?.tasks) ?? [] };
}
