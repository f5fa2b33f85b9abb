import { shownNumber, typedNumber } from '@/components/number/rules';
import { type Grouped, groupDataByKey } from '@/core/format/lists';
import type { WorkInfo } from '@/core/state/types';
import type { Question } from '@/inputs/question';
import { faultIn } from '@/inputs/rules';
import { getDataDisplaySurvey, type SurveyAnswer } from '@/storage/display/survey';
import { enteredValue } from '@/storage/visitRows/entered';
import type { Ids } from '@/storage/visitRows/ids';

export type SurveyRow = Grouped<SurveyAnswer>;

/** The answers of a visit, each with whether it begins a group of questions. They are sent with these marks. */
export async function surveyRows(visit: Partial<WorkInfo>, programmes: Ids): Promise<SurveyRow[]> {
  const arr = await getDataDisplaySurvey(visit, programmes);
  return groupDataByKey({ arr, key: 'groupId', keyLayer2: 'itemName' }).arr;
}

/** What an answer changes in its row. */
type Change = Partial<Pick<SurveyAnswer, 'quanity' | 'posmValue'>>;

/** A row that is neither shown nor sent; some of them are the options of a question. */
export const isHidden = ({ kpi1 }: SurveyAnswer) => Number(kpi1) === -1;

const heading = 0;
export const isText = ({ kpi1 }: SurveyAnswer) => Number(kpi1) === heading;

const yesAndNo = [
  { code: 'Yes', itemName: 'có' },
  { code: 'No', itemName: 'Không' },
];

/** The option "complete", which can't be combined with others. */
const complete = 'Đầy Đủ';

/** The chosen options are saved as one text. The name of an option may be part of another's, so whole names count. */
const isChosen = (answer: string, option: string) => `, ${answer}, `.includes(`, ${option}, `);

/** Returns the text of the chosen options after a press on `option`. */
export function pressed(answer: string, option: string): string {
  if (isChosen(answer, option)) return `, ${answer}, `.replace(`, ${option}, `, ', ').slice(2, -2);
  const isAlone = !answer || option === complete || isChosen(answer, complete);
  return isAlone ? option : `${answer}, ${option}`;
}

/** Undefined for a row that takes no answer, such as a heading or a kind that this build does not know. */
export function questionOf(row: SurveyAnswer, rows: readonly SurveyAnswer[]): Question<Change> | undefined {
  const { id, groupId, productName, target, quanity } = row;
  const value = enteredValue(row.posmValue) ?? '';
  const asked = { key: id, label: productName, isRequired: target === 1 };
  const inText = (posmValue: string) => ({ posmValue });
  switch (Number(row.kpi1)) {
    case 1: {
      const write = (posmValue: string) => ({ posmValue, quanity: 0 });
      return { ...asked, kind: 'text', value, isLong: true, placeholder: 'Nhập ghi chú', write };
    }
    case 2: {
      const write = (text: string) => ({ quanity: text ? (typedNumber(text) ?? 0) : null, posmValue: '' });
      return { ...asked, kind: 'number', value: shownNumber(quanity), placeholder: 'Sellout', write };
    }
    case 3: {
      const chosen = yesAndNo.filter(({ code }) => code === value);
      const write = ({ code }: { code?: unknown }) => inText(code === value ? '' : String(code));
      return { ...asked, kind: 'choice', choices: yesAndNo, value: chosen, isLine: true, write };
    }
    case 4: {
      const choices = rows
        .filter((one) => one.groupId === groupId && one.itemName === 'PRODUCT')
        .map((one) => ({ code: one.id, itemName: one.productName ?? '' }));
      const chosen = choices.filter(({ itemName }) => isChosen(value, itemName));
      const write = ({ itemName }: { itemName: string }) => inText(pressed(value, itemName));
      return { ...asked, kind: 'choices', choices, value: chosen, write };
    }
    case 5:
      return { ...asked, kind: 'date', value, write: inText };
  }
}

/** The first question that must be answered and is not. */
export const firstOpen = (rows: readonly SurveyAnswer[]) =>
  rows.find((row) => {
    const question = questionOf(row, rows);
    return question && faultIn(question);
  });
