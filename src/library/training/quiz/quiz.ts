import { groupedBy } from '@/core/format/lists';
import { isOn } from '@/core/format/read';
import type { ExamAnswerRow } from '@/storage/library/exam';

/** The first row of each question that has no answer. */
export const unansweredIn = <Row extends ExamAnswerRow>(rows: readonly Row[]): Row[] =>
  [...groupedBy(rows, 'questionId').values()].flatMap((answers) =>
    answers.some(({ answer }) => isOn(answer)) ? [] : answers.slice(0, 1),
  );

/** Whether every right answer is ticked. Wrong answers may be ticked, too. */
export const isPassed = (rows: readonly ExamAnswerRow[]) =>
  rows.every(({ answer, correct }) => isOn(answer) || !isOn(correct));
