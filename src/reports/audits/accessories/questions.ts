import type { ChoiceItem } from '@/components/choice/chosen';
import { shownNumber, typedDecimal, typedNumber } from '@/components/number/rules';
import type { Question } from '@/inputs/question';
import { answerColumn, type ProfileAnswer } from '@/storage/audits/accessories/answers';
import type { Choices } from './choices';
import { answerItem, type Catalogue, chooseCategory, chooseType, type Entry, type Step } from './entry';
import { NOTE, needsAnswer } from './rules';

interface Asking<Change> {
  /** A refusal finds the question by this key. */
  key: string;
  choices: Choices;
  write: (values: Partial<ProfileAnswer>) => Change;
  /** What is wrong with a typed answer. */
  fault?: string;
}

/** The question of an item, by the column of its answer. Undefined if the kind of the item is not known. */
export function questionOf<Change>(
  answer: ProfileAnswer,
  { key, choices, write, fault }: Asking<Change>,
): Question<Change> | undefined {
  const name = answer.itemNameVN ?? '';
  const common = { key, label: name, isRequired: needsAnswer(answer) };
  switch (answerColumn(answer)) {
    case 'dateVal':
      return { ...common, kind: 'date', value: answer.dateVal, write: (dateVal) => write({ dateVal }) };
    case 'selectVal':
      return {
        ...common,
        kind: 'pick',
        icon: 'store',
        hint: 'Chọn người bán',
        value: answer.selectVal,
        load: async () => choices.vendors,
        write: ({ itemName }) => write({ selectVal: itemName }),
      };
    case 'yearVal':
      return {
        ...common,
        kind: 'pick',
        icon: 'calendar-alt',
        hint: 'chọn năm',
        value: answer.yearVal === null ? null : String(answer.yearVal),
        load: async () => choices.years,
        write: ({ itemName }) => write({ yearVal: Number(itemName) }),
      };
    case 'numberVal':
      return {
        ...common,
        kind: 'number',
        keyboard: 'number-pad',
        placeholder: `Nhập ${name}`,
        value: shownNumber(answer.numberVal),
        write: (text) => write({ numberVal: typedNumber(text) }),
        fault,
      };
    case 'decimalVal':
      return {
        ...common,
        kind: 'number',
        placeholder: `Nhập ${name}`,
        value: answer.decimalVal,
        write: (text) => write({ decimalVal: typedDecimal(text, answer.decimalVal) }),
        fault,
      };
    case 'textVal':
      return {
        ...common,
        kind: 'text',
        isLong: true,
        placeholder: 'Nhập ghi chú ở đây',
        value: answer.textVal,
        write: (textVal) => write({ textVal }),
        fault,
      };
  }
}

type Option = readonly [id: number | null, name: string | null];

function choice(key: string, label: string, options: readonly Option[], chosen: unknown, choose: (id: number) => Step) {
  const choices = options.map(([code, name]) => ({ code, itemName: name ?? '' }));
  const value = choices.filter(({ code }) => code === chosen);
  const write = ({ code }: ChoiceItem) => choose(Number(code));
  return { key, kind: 'choice' as const, label, isLine: true, choices, value, write };
}

/** The category and the type; then the items of that type, with a note for all of them. */
export function questionsOf(entry: Entry, { categories, types, items }: Catalogue, choices: Choices): Question<Step>[] {
  const { categoryId, shopProfileId, answers, note } = entry;
  const ofCategory = types.filter((type) => type.categoryId === categoryId);
  const questions: Question<Step>[] = [
    choice(
      'categoryId',
      'Ngành hàng :',
      categories.map((one) => [one.categoryId, one.categoryName]),
      categoryId,
      chooseCategory,
    ),
    choice(
      'shopProfileId',
      'Loại :',
      ofCategory.map((type) => [type.shopProfileId, type.categoryType]),
      shopProfileId,
      (id) => chooseType(id, items),
    ),
  ];
  if (!shopProfileId) return questions;
  answers.forEach((answer, index) => {
    const question = questionOf(answer, { key: String(index), choices, write: (values) => answerItem(index, values) });
    if (question) questions.push(question);
  });
  questions.push({
    key: 'note',
    kind: 'text',
    isLong: true,
    label: NOTE,
    placeholder: 'Nhập ghi chú',
    value: note,
    write: (text) => (now) => ({ ...now, note: text }),
  });
  return questions;
}
