import { listIn } from '@/core/format/read';
import { isAdded } from '@/storage/audits/programmes/uploadAuditDisplay';
import { enteredValue } from '@/storage/visitRows/entered';
import { type AuditRow, isNoChange, sentOf } from './rows';

/** What a programme asks about the store as a whole. */
export interface AuditQuestion {
  /** `HAS_PACK` and `HAS_CHANGED` have their own rules. */
  id: number;
  name: string;
  /** An empty text makes the question optional. */
  question?: string;
}

export const HAS_PACK = 1;
export const HAS_CHANGED = 2;

export type Answers = readonly (boolean | null)[];

/** For programmes whose setting is the text of a single question. */
export const oneQuestion = (setting: string | null): AuditQuestion[] =>
  enteredValue(setting) ? [{ id: HAS_PACK, name: String(setting) }] : [];

/** For programmes whose setting is a list of questions. */
export const questionList = (setting: string | null) => listIn<AuditQuestion>(setting) ?? [];

/**
 * What the setting of a programme is: a question, the kind of its answers, or a list of questions. Undefined if it is
 * empty.
 */
export function settingKind(setting: string | null) {
  const text = String(enteredValue(setting) ?? '').trim();
  if (!text) return;
  return text.startsWith('[') ? 'list' : ['R', 'T'].includes(text) ? 'answers' : 'question';
}

/** A product or material that the user added instead of the programme's own. */
export const isReplacement = (row: Partial<AuditRow>) =>
  isAdded(row) && ['PRODUCT', 'POSM'].includes(row.displayRef ?? '');

const isAnswered = ({ kpi3, ...row }: AuditRow) =>
  !isNoChange(row) && kpi3 !== undefined && kpi3 !== null && kpi3 !== -1;

/** Whether the row has something to lose: an answer, a text or an added item. */
export const isEntered = (row: AuditRow) =>
  isAnswered(row) || isAdded(row) || [row.kpi1, row.kpi2, row.kpi7].some((value) => enteredValue(value) !== null);

/** The answers that follow from the rows alone; null if the rows leave the question open. */
const steering: Record<number, (rows: readonly AuditRow[]) => boolean | null> = {
  [HAS_PACK]: (rows) => !rows.some(isReplacement),
  [HAS_CHANGED]: (rows) => (rows.some(isNoChange) ? false : rows.some(isAnswered) || null),
};

/** The answers that were sent or, before the send, those that follow from the rows. */
export function answersByRows(questions: readonly AuditQuestion[], rows: readonly AuditRow[], isSteered: boolean) {
  const sent = sentOf(rows);
  const answers = String(sent?.havePack ?? '').split(',');
  return questions.map(({ id }, index) => {
    if (sent) return answers[index] === 'YES';
    return (isSteered ? steering[id]?.(rows) : undefined) ?? null;
  });
}

export const answerTo = (id: number, questions: readonly AuditQuestion[], answers: Answers) =>
  answers[questions.findIndex((question) => question.id === id)];
