import { listIn } from '@/core/format/read';
import type { CoachingCriterionRow, CoachingEmployeeRow, CoachingGroupItem } from '@/storage/library/coaching';
import { enteredValue } from '@/storage/visitRows/entered';

type Criteria = readonly CoachingCriterionRow[];

export const evaluationsOf = ({ DataGroup }: CoachingEmployeeRow) => listIn<CoachingGroupItem>(DataGroup) ?? [];
export const criteriaOf = ({ DataSurvey }: CoachingEmployeeRow) => listIn<CoachingCriterionRow>(DataSurvey) ?? [];

export const isChosen = ({ isSelected }: CoachingGroupItem) => !!isSelected;

/** Chooses the evaluation at the index, or removes the choice. */
export const withChoice = (
  employee: CoachingEmployeeRow,
  itemIndex: number,
  isSelected: boolean,
): CoachingEmployeeRow => ({
  ...employee,
  DataGroup: JSON.stringify(
    evaluationsOf(employee).map((one, index) => (index === itemIndex ? { ...one, isSelected } : one)),
  ),
});

/** A criterion of a chosen evaluation. `place` is its index among all criteria. */
export interface Line {
  place: number;
  ParentId: CoachingCriterionRow['ParentId'];
  criterion: CoachingCriterionRow;
}

export function linesOf(criteria: Criteria, evaluations: readonly CoachingGroupItem[]): Line[] {
  const chosen = evaluations.filter(isChosen).map(({ ParentId }) => ParentId);
  return criteria
    .map((criterion, index) => ({ place: index, ParentId: criterion.ParentId, criterion }))
    .filter(({ ParentId }) => chosen.includes(ParentId));
}

/** The number 0 comes from the server and is no score. A 0 that the user types is a text. */
export const hasScore = ({ ItemValue }: CoachingCriterionRow) => ItemValue !== 0 && enteredValue(ItemValue) !== null;

/** Sets the score of a criterion: as a text, or the highest possible score if it is above that. */
export const withScore = (criteria: Criteria, criterionIndex: number, score: number | null): CoachingCriterionRow[] =>
  criteria.map((criterion, index) => {
    if (index !== criterionIndex) return criterion;
    const most = Number(criterion.MaxScore) || Number.POSITIVE_INFINITY;
    return { ...criterion, ItemValue: score === null ? '' : score > most ? most : String(score) };
  });

/** The criteria as they are sent: the first one of each evaluation is marked. */
export const carried = (lines: readonly Line[]): CoachingCriterionRow[] =>
  lines.map(({ criterion, ParentId }, index) => ({ ...criterion, isParent: lines[index - 1]?.ParentId !== ParentId }));
