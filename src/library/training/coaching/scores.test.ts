import type { CoachingCriterionRow } from '@/storage/library/coaching';
import { carried, hasScore, linesOf, withScore } from './scores';

const criterion = (ParentId: number, more?: object): CoachingCriterionRow => ({
  ParentId,
  GroupName: null,
  ItemName: null,
  MinScore: 1,
  MaxScore: 10,
  ItemValue: null,
  ...{ EmployeeId: 7 },
  ...more,
});

test.each([
  [10, 8.5, '8.5', true],
  [10, 25, 10, true],
  ['10', 25, 10, true],
  [0, 25, '25', true],
  [10, 0, '0', true],
  [10, null, '', false],
])('with at most %s, a score of %s is kept as %p', (MaxScore, typed, kept, counts) => {
  const [scored] = withScore([criterion(1, { MaxScore })], 0, typed);
  expect(scored?.ItemValue).toBe(kept);
  expect(scored && hasScore(scored)).toBe(counts);
});

test('a 0 of the server is no score', () => expect(hasScore(criterion(1, { ItemValue: 0 }))).toBe(false));

test('the chosen evaluations are sent with all members of the server, and the others keep their scores', () => {
  const criteria = withScore([criterion(1, { ItemValue: '3' }), criterion(2), criterion(2)], 2, 9);
  const evaluations = [1, 2].map((ParentId) => ({ GroupName: '', ParentId, isSelected: ParentId === 2 }));
  expect(carried(linesOf(criteria, evaluations))).toEqual([
    criterion(2, { isParent: true }),
    criterion(2, { ItemValue: '9', isParent: false }),
  ]);
  expect(criteria[0]?.ItemValue).toBe('3');
});
