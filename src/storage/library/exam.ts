import { dayjs } from '@/core/format/dates';
import { type Flag, isOn, listIn } from '@/core/format/read';
import { ask, get, post, tell } from '@/core/request/ask';
import { query } from '../database';

type Text = string | null;

/** An answer of a question of the quick quiz. */
export interface ExamAnswerRow {
  examId: number;
  questionId: number;
  questionName: Text;
  /** 1: the first answer of its question. */
  indexGroup?: Flag;
  answerId: number;
  answerName: Text;
  /** The answer is ticked. */
  answer?: boolean | null;
  /** The answer is right. */
  correct?: boolean | null;
  /** 1 on the first row: a user who fails has to try again. */
  examCount?: Flag;
  /** 1: the server has the quiz, which can't be changed any more. */
  locked?: Flag;
}

export const getListExam = () => ask(get('exam/getlist'), {}, (reply) => listIn<ExamAnswerRow>(reply));

/** Sends the answers of a quiz that the user has passed. */
export const uploadExam = (rows: readonly ExamAnswerRow[]) =>
  tell(post('exam/save'), {
    body: {
      ExamId: rows[0]?.examId,
      DataExam: JSON.stringify(
        rows.map(({ examId, questionId, answerId, answer }) => ({
          ExamId: examId,
          QuestionId: questionId,
          AnswerId: answerId,
          Answer: isOn(answer) ? 1 : 0,
        })),
      ),
    },
  });

export const EXAM_API = {
  /** Sends an attempt that has failed. */
  uploadTrans: (rows: readonly ExamAnswerRow[]) =>
    tell(
      { ...post('exam/trans'), unnamed: 'any' },
      {
        body: {
          Id: 0,
          EmployeeId: 0,
          AccountId: 0,
          ExamId: rows[0]?.examId,
          CreateDate: null,
          ExamDate: dayjs().format('YYYY-MM-DD'),
          QuickData: JSON.stringify(rows.map(({ answerId, answer, questionId }) => ({ answerId, answer, questionId }))),
        },
      },
    ),
};

/** Marks the quiz as done in the tasks of all stores. */
export const finishExam = (reportId: number) =>
  query("UPDATE taskList SET taskDone = 1, taskAlter = 'Đã hoàn thành' WHERE reportId = ?", [reportId]);
