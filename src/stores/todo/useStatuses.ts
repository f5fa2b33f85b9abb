import { useEffect, useState } from 'react';
import { getMasterlist, type ListRow } from '@/storage/queries/masterLists';

/** The status of new tasks, and that of finished ones. */
export const OPEN = 1;
const FINISHED = 3;

/** The statuses of tasks: `shown` holds the finished one alone, or all others. */
export function useStatuses() {
  const [statuses, setStatuses] = useState<ListRow[]>([]);
  const [isFinished, setFinished] = useState(false);
  useEffect(() => void getMasterlist('TaskStatus').then(setStatuses), []);
  return {
    statuses,
    shown: statuses.filter(({ id }) => (id === FINISHED) === isFinished),
    turn: () => setFinished(!isFinished),
    /** Shows the unfinished tasks if the new status of a task is one of theirs. */
    follow: ({ id }: ListRow) => id !== FINISHED && setFinished(false),
  };
}
