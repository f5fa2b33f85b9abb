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
  /** It is ticked. */
  answer?: boolean | null;
  /** It is right. */
  correct?: boolean | null;
  /** Of the first row, 1: who fails has to try again. */
  examCount?: Flag;
  /** 1: it stands. */
  locked?: Flag;
}

export const getListExam = () => ask(get('exam/getlist'), {}, (reply) => listIn<ExamAnswerRow>(reply));

/** The answers of a quiz that is passed. */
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
  /** An attempt that failed. */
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

/** The quiz is done, at whichever store it stands among the tasks. */
export const finishExam = (reportId: number) =>
  query("UPDATE taskList SET taskDone = 1, taskAlter = 'Đã hoàn thành' WHERE reportId = ?", [reportId]);
