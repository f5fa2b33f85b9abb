import { shownNumber, typedNumber } from '@/components/number/rules';
import { glnApp, ofEdition } from '@/editions/config';
import type { Question } from '@/inputs/question';
import type { Entry } from './entry';

type Asked = Question<Entry>;

type Amounts = Pick<Entry, 'priceNPP' | 'priceValue' | 'quantityValue'>;

export const number = (
  amounts: Amounts,
  key: keyof Amounts,
  label: string,
  placeholder: string,
): Question<Amounts> => ({
  key,
  kind: 'number',
  label,
  placeholder,
  value: shownNumber(amounts[key]),
  write: (text) => ({ [key]: typedNumber(text) }),
});

const prices = (entry: Entry) => [
  number(entry, 'priceNPP', 'Giá nhà phân phối', 'Nhập giá'),
  number(entry, 'priceValue', 'Giá sản phẩm', 'Nhập giá'),
];
const pricesOf = ofEdition({ [glnApp]: prices }, () => []);

/** The fields of a line in which the user types. */
export const questionsOf = (entry: Entry): Asked[] => [
  ...pricesOf(entry),
  number(entry, 'quantityValue', 'Số lượng', 'Nhập số lượng'),
  {
    key: 'notes',
    kind: 'text',
    label: 'Ghi chú',
    placeholder: 'Nhập ghi chú',
    value: entry.notes,
    write: (notes) => ({ notes }),
  },
];
