import { groupedBy } from '@/core/format/lists';
import { listIn } from '@/core/format/read';
import type { ListRow } from '@/storage/queries/masterLists';

/** What a customer is asked, in groups of which one row is chosen. */
export type ChecklistRow = Omit<ListRow, 'selectValue'> & { selectValue: boolean };

/** The rows of a category, with the choices of an earlier sale. */
export function checklistOf(rows: readonly ListRow[], categoryId: number | null | undefined, known?: string | null) {
  const chosen = listIn<ChecklistRow>(known) ?? [];
  return rows
    .filter(({ ref_Id }) => categoryId && ref_Id === categoryId)
    .sort((one, other) => Number(one.groupId) - Number(other.groupId))
    .map((row): ChecklistRow => ({ ...row, selectValue: !!chosen.find(({ id }) => id === row.id)?.selectValue }));
}

/** The list after a row was chosen, which clears the others in its group. */
export const withChosen = (rows: readonly ChecklistRow[], chosen: Pick<ChecklistRow, 'id' | 'groupId'>) =>
  rows.map((row) => (row.groupId === chosen.groupId ? { ...row, selectValue: row.id === chosen.id } : row));

export const chosenIn = (rows: readonly ChecklistRow[]) => rows.filter(({ selectValue }) => selectValue);
export const isComplete = (rows: readonly ChecklistRow[]) => chosenIn(rows).length === groupedBy(rows, 'groupId').size;
