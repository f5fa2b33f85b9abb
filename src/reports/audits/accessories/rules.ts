import type { RecordFacts } from '@/components/record/useRecordForm';
import type { Check, Checks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { answerColumn, type ProfileAnswer } from '@/storage/audits/accessories/answers';
import { enteredValue } from '@/storage/visitRows/entered';
import { isShortNote } from '../../kit/rules/entries';
import type { Entry } from './entry';

/** The title of a note. */
export const NOTE = 'Ghi chú (Tối thiểu 5 ký tự)';
export const SHORT = 'Ghi chú ngắn, Vui lòng nhập ghi chú ít nhất 5 ký tự.';

/** The vendor is optional, unless it is what the item asks about. */
export const needsAnswer = (answer: ProfileAnswer) =>
  answerColumn(answer) !== 'selectVal' || answer.itemNameVN === 'Vendor';

function faultIn(answer: ProfileAnswer): 'missing' | 'zero' | 'short' | undefined {
  const column = answerColumn(answer);
  if (!column) return;
  const value = enteredValue(answer[column]);
  if (value === null) return needsAnswer(answer) ? 'missing' : undefined;
  if (column === 'textVal') return isShortNote(String(value)) ? 'short' : undefined;
  const isNumber = column === 'numberVal' || column === 'decimalVal';
  if (isNumber && !Number(String(value).replace(',', '.'))) return 'zero';
}

function entryFault(answer: ProfileAnswer): string | undefined {
  const fault = faultIn(answer);
  if (!fault) return;
  if (fault === 'short') return SHORT;
  switch (answerColumn(answer)) {
    case 'selectVal':
      return 'Bạn chưa chọn người bán!';
    case 'textVal':
      return 'Bạn chưa nhập ghi chú!';
    case 'dateVal':
    case 'yearVal':
      return phrase`Bạn chưa chọn ${answer.itemNameVN}!`;
    default:
      return phrase`Bạn chưa nhập ${answer.itemNameVN}!`;
  }
}

/** What is wrong with a saved answer that the user has changed. */
export function changeFault(answer: ProfileAnswer): string | undefined {
  const fault = faultIn(answer);
  if (!fault) return;
  if (answerColumn(answer) === 'textVal') return SHORT;
  return fault === 'zero'
    ? phrase`Nhập ${answer.itemNameVN} không được bằng 0!`
    : phrase`Bạn chưa nhập ${answer.itemNameVN}`;
}

type Facts = Pick<RecordFacts<Entry>, 'entry'>;

const isChosen =
  (of: 'categoryId' | 'shopProfileId', text: string): Check<Facts> =>
  ({ entry }) =>
    !entry[of] && { text, by: 'toast', at: { field: of } };

/** Names everything that is wrong at once. */
const answersAreRight: Check<Facts> = ({ entry: { answers, note } }) => {
  const faults = answers.map((answer, index) => ({ text: entryFault(answer), field: String(index) }));
  const found = [...faults, { text: isShortNote(note) && SHORT, field: 'note' }].filter(({ text }) => text);
  const texts = new Set(found.map(({ text }) => text));
  return found[0] && { text: [...texts].join('\n'), by: 'toast', at: { field: found[0].field } };
};

/** Run before the answers to a type are saved. */
export const entryChecks: Checks<Facts> = [
  isChosen('categoryId', 'Bạn chưa chọn ngành hàng!'),
  isChosen('shopProfileId', 'Bạn chưa chọn loại ngành hàng!'),
  answersAreRight,
];
