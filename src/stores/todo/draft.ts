import { listIn, recordIn } from '@/core/format/read';
import type { WorkInfo } from '@/core/state/types';
import { readDraft, removeDraft, writeDraft } from '@/storage/drafts/drafts';
import { isChanged, type Todo } from './todo';

type Visit = Partial<Pick<WorkInfo, 'shopId'>>;

const nameOf = ({ shopId }: Visit) => `TODOLIST ${shopId}`;

/** Saves the tasks as a draft as long as the server does not have the changes. */
export const keepTodo = (visit: Visit, todo: Todo) =>
  isChanged(todo) ? writeDraft(nameOf(visit), todo) : removeDraft(nameOf(visit));

export async function keptTodo(visit: Visit): Promise<Todo> {
  const kept = recordIn<Todo>(await readDraft(nameOf(visit)));
  return { served: listIn(kept?.served) ?? [], tasks: listIn(kept?.tasks) ?? [] };
}
