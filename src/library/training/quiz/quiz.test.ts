import type { ExamAnswerRow } from '@/storage/library/exam';
import { isPassed, unansweredIn } from './quiz';

/** Two questions, of which the second has two right answers. */
const right = [
  [true, false],
  [true, true, false],
];

const quiz = (...ticked: (boolean | null)[][]) =>
  right.flatMap((answers, question) =>
    answers.map((correct, index) => ({
      questionId: question + 1,
      correct,
      answer: ticked[question]?.[index],
    })),
  ) as ExamAnswerRow[];

test.each<[string, (boolean | null)[][], number[], boolean]>([
  ['nothing', [], [1, 2], false],
  ['one question', [[true, false]], [2], false],
  ['one of two right answers', [[true], [true, false, null]], [], false],
  ['all right answers', [[true], [true, true]], [], true],
  [
    'all right answers and wrong ones',
    [
      [true, true],
      [true, true, true],
    ],
    [],
    true,
  ],
])('%s is ticked', (_, ticked, unanswered, passes) => {
  expect(unansweredIn(quiz(...ticked)).map(({ questionId }) => questionId)).toEqual(unanswered);
  expect(isPassed(quiz(...ticked))).toBe(passes);
});
