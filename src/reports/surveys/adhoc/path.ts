// A form shows one question at a time. Each answer can decide which question follows.
import { listIn } from '@/core/format/read';

export interface AdhocItem {
  id: number;
  anwserType: number;
  anwserName?: string | null;
  anwserValue?: string | null;
  /** What was typed for the option "other". */
  ortherValue?: string | null;
  /** A question's id; -1: the question after this one; 9999: the form ends here. */
  nextStep: number;
}

/** A question from the server, with the members that the form adds (from `isDone` on). All of them are sent back. */
export interface AdhocQuestion {
  questionId: number;
  questionName?: string | null;
  required?: boolean | null;
  min?: number | string | null;
  max?: number | string | null;
  /** Counted from 1. */
  indexRow: number;
  anwserItem?: AdhocItem[] | null;

  isDone?: boolean;
  nextStepId?: number;
  prevStepId?: number;
  isFinishImediately?: boolean;
  showInputOther?: boolean;
  prevAnswerIndex?: number;
  countCheckedbox?: number;
  indexOtherCheckbox?: number;
}

export interface OpenForm {
  questions: AdhocQuestion[];
  /** The page numbers of the visited questions, from 0, by question id. */
  pages: Record<number, number>;
  /** The id of the question in view. */
  current: number;
}

const [following, theEnd] = [-1, 9999];

export function openForm(formData: unknown): OpenForm {
  const questions = (listIn<AdhocQuestion>(formData) ?? []).map((question) => {
    const { min, max, required } = question;
    return { ...question, isDone: min === null && max === null && required !== true };
  });
  const current = questions[0]?.questionId ?? 0;
  return { questions, pages: { [current]: 0 }, current };
}

export const itemsOf = ({ anwserItem }: AdhocQuestion) => anwserItem ?? [];
const typeOf = (question: AdhocQuestion) => itemsOf(question)[0]?.anwserType ?? 0;

export const questionOf = ({ questions }: OpenForm, id: number | undefined) =>
  questions.find(({ questionId }) => questionId === id);

const after = ({ questions }: OpenForm, id: number) =>
  questions[questions.findIndex(({ questionId }) => questionId === id) + 1]?.questionId ?? following;

const pageOf = ({ pages, current }: OpenForm) => pages[current] ?? 0;

export const withQuestion = (form: OpenForm, id: number, values: Partial<AdhocQuestion>): OpenForm => ({
  ...form,
  questions: form.questions.map((question) => (question.questionId === id ? { ...question, ...values } : question)),
});

const withStep = (form: OpenForm, from: number, to: number) =>
  withQuestion(withQuestion(form, from, { nextStepId: to }), to, { prevStepId: from });

/**
 * Saves an answer, whose `item` decides which question follows. The later questions leave the path, because the new
 * answer may lead elsewhere.
 */
export function answered(form: OpenForm, changed: AdhocQuestion, item: AdhocItem, isDone = true): OpenForm {
  const { questionId: id, indexRow } = changed;
  const target = item.nextStep === following ? after(form, id) : item.nextStep;
  const isLast = indexRow === form.questions.length;
  const ends = isDone && (target === theEnd || (target === following && isLast));
  const branches = target !== following && target !== theEnd && !isLast;
  const stays = ([visited]: [string, number]) => !(ends || branches) || Number(visited) <= id;
  const pages = isDone ? { ...form.pages, [id]: form.pages[id] ?? pageOf(form) } : form.pages;
  const next = withQuestion(form, id, { ...changed, isDone, isFinishImediately: ends });
  return {
    ...(questionOf(form, target) ? withStep(next, id, target) : next),
    pages: Object.fromEntries(Object.entries(pages).filter(stays)),
  };
}

export const otherIsMissing = (question: AdhocQuestion) => {
  const other = itemsOf(question)[question.indexOtherCheckbox ?? -1];
  return other?.anwserValue === 'true' && !other.ortherValue;
};

const isEmpty = (question: AdhocQuestion) =>
  itemsOf(question).every(({ anwserValue }) => !anwserValue || anwserValue === 'false');

/** An optional question may be left without an answer, but not with a wrong one. */
export const mayLeave = (question: AdhocQuestion) =>
  question.isDone || (question.required !== true && isEmpty(question));

/** Whether another question follows the one in view. */
export function hasNext(form: OpenForm): boolean {
  const question = questionOf(form, form.current);
  return (
    !!question && !question.isFinishImediately && (!!question.nextStepId || after(form, form.current) !== following)
  );
}

export function goOn(form: OpenForm): OpenForm {
  const { current } = form;
  const next = questionOf(form, current)?.nextStepId ?? after(form, current);
  if (!questionOf(form, next)) return form;
  // Another path may have led to this question before, so its previous question and its page are set again.
  return { ...withStep(form, current, next), current: next, pages: { ...form.pages, [next]: pageOf(form) + 1 } };
}

export const goTo = (form: OpenForm, id: number | undefined): OpenForm =>
  questionOf(form, id) ? { ...form, current: id as number } : form;

export const goBack = (form: OpenForm) => goTo(form, questionOf(form, form.current)?.prevStepId);

/** The visited questions in the order of the form. */
export const visited = ({ questions, pages }: OpenForm) => questions.filter(({ questionId }) => questionId in pages);

const choices = [4, 5];

/** All questions as they are sent. Choices outside the path are cleared. */
export const answersOf = ({ questions, pages }: OpenForm): AdhocQuestion[] =>
  questions
    .map((question) =>
      question.questionId in pages || !choices.includes(typeOf(question))
        ? question
        : { ...question, anwserItem: itemsOf(question).map((item) => ({ ...item, anwserValue: '' })) },
    )
    .sort((a, b) => a.questionId - b.questionId);
