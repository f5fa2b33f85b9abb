import type { ChoiceItem } from '@/components/choice/chosen';
import { groupedBy } from '@/core/format/lists';
import { listIn } from '@/core/format/read';
import type { Question } from '@/inputs/question';

/** A possible answer. Answers with the same `questionName` belong to one question. */
export interface SurveyItem {
  requestId: number;
  groupName: string;
  questionName: string;
  id: number;
  name: string | null;
  /** R: one of several, C: any number, T: a text, N: a number, L: from a list, D: a day. */
  fieldSetting: string;
  /** Only for type L: the list as JSON. */
  fieldValue?: string | null;
}

/** A possible answer with the user's entry. */
export interface Answer extends SurveyItem {
  check: boolean;
  /** The text, or the id of the chosen entry as the list has it. */
  modelName: string | number;
}

const keyOf = ({ groupName, id }: SurveyItem) => `${groupName} ${id}`;

/** The answers by group and id. Those that are not given are undefined. */
export const givenIn = (answers: readonly Answer[]): Record<string, Answer | undefined> =>
  Object.fromEntries(answers.map((answer) => [keyOf(answer), isGiven(answer) ? answer : undefined]));

/** All possible answers, with the entries that were made earlier. */
export function answersOf(items: readonly SurveyItem[], given: readonly (Answer | undefined)[] = []): Answer[] {
  const earlier = new Map(given.flatMap((answer) => (answer ? [[keyOf(answer), answer]] : [])));
  return items.map((item) => {
    const { check = false, modelName = '' } = earlier.get(keyOf(item)) ?? {};
    return { ...item, check, modelName };
  });
}

/**
 * The answers after a press on one. The press clears the answers of type R to the same question, even if the pressed
 * one is of type C.
 */
function ticked(answers: readonly Answer[], { fieldSetting, id, questionName }: Answer): Answer[] {
  return answers.map((one) => {
    if (one.questionName !== questionName) return one;
    if (one.id === id) return { ...one, check: fieldSetting === 'R' || !one.check };
    return one.fieldSetting === 'R' ? { ...one, check: false } : one;
  });
}

const written = (answers: readonly Answer[], { id }: Answer, modelName: Answer['modelName']) =>
  answers.map((one) => (one.id === id ? { ...one, modelName } : one));

const options = ({ fieldValue }: Answer): ChoiceItem[] => {
  const given = listIn<{ id: string | number; name: string }>(fieldValue) ?? [];
  return [{ id: '0', name: '-- Chọn --' }, ...given].map(({ id, name }) => ({ code: id, itemName: name }));
};

/**
 * The inputs of a question: one for all its answers of type R, one for those of type C, and one for each other answer.
 */
export function inputsOf(all: readonly Answer[], own: readonly Answer[]): Question<Answer[]>[] {
  const choiceOf = (first: Answer, kind: 'choice' | 'choices'): Question<Answer[]> | undefined => {
    const alike = own.filter(({ fieldSetting }) => fieldSetting === first.fieldSetting);
    if (alike[0] !== first) return;
    const choices = alike.map((answer) => ({ code: answer.id, itemName: answer.name ?? '', answer }));
    return {
      key: first.id,
      kind,
      choices,
      value: choices.filter(({ answer }) => answer.check),
      write: ({ code }) => {
        const pressed = alike.find(({ id }) => id === code);
        return pressed ? ticked(all, pressed) : [...all];
      },
    };
  };
  const typed = (answer: Answer) => ({
    key: answer.id,
    value: String(answer.modelName),
    write: (text: string) => written(all, answer, text),
  });
  const inputs: Record<string, (answer: Answer) => Question<Answer[]> | undefined> = {
    R: (answer) => choiceOf(answer, 'choice'),
    C: (answer) => choiceOf(answer, 'choices'),
    T: (answer) => ({ ...typed(answer), kind: 'text', placeholder: 'Nhập model' }),
    N: (answer) => ({ ...typed(answer), kind: 'number', placeholder: '' }),
    D: (answer) => ({ ...typed(answer), kind: 'date' }),
    L: (answer) => ({
      ...typed(answer),
      kind: 'pick',
      value: options(answer).find(({ code }) => String(code) === String(answer.modelName))?.itemName,
      load: async () => options(answer),
      write: ({ code }) => written(all, answer, code as Answer['modelName']),
    }),
  };
  return own.flatMap((answer) => inputs[answer.fieldSetting]?.(answer) ?? []);
}

const isGiven = ({ check, modelName }: Answer) => check || modelName !== '';

/** Each question has an answer. */
export const isComplete = (answers: readonly Answer[]) =>
  [...groupedBy(answers, 'questionName').values()].every((own) => own.some(isGiven));

/** The answers as they are sent, including those that were not given. */
export const detailsOf = (answers: readonly Answer[], RequestId: number, guiId: string) =>
  answers.map(({ id, check, modelName }) => ({
    ItemId: id,
    RequestId,
    guiId,
    FieldText: modelName !== '' ? modelName : check ? '1' : 'NULL',
  }));
