import type { Question } from '@/inputs/question';
import { managedStoreField, type Values, visitedStoreField } from './fields';
import { questionOf } from './questions';

const filterList = JSON.stringify([
  { Id: 0, Name: 'Không' },
  { Id: 2, Name: 'Hai' },
]);
interface Case {
  form: typeof visitedStoreField;
  record: Record<string, unknown>;
}
const visited = (ref_Code: string, more?: object): Case => ({
  form: visitedStoreField,
  record: { ref_Name: 'key', ref_Code, filterList, ...more },
});
const managed = (more: object): Case => ({ form: managedStoreField, record: { ref_Code: 'key', filterList, ...more } });

type Typed = { write: (entry: unknown) => Values };
const asked = ({ form, record }: Case, held: unknown): Question<Values> | undefined => {
  const field = form(record);
  return questionOf(field, { [field.key]: held });
};

test.each<[string, Case, held: unknown, entry: unknown, written: Values]>([
  ['a number', visited('number', { decimalValue: 0 }), 5, '1,234', { key: 1234 }],
  ['a number below 0', visited('number'), 5, '-5', { key: null }],
  ['a decimal', visited('number', { decimalValue: 1 }), '2', '2,5', { key: '2.5' }],
  ['a letter in a decimal', visited('number', { decimalValue: 1 }), '2.5', '2x5', { key: '2.5' }],
  ['a text', visited('text'), 'A', '', { key: '' }],
  [
    'a text with a plain copy',
    visited('text', { ref_Name: 'nameVN' }),
    '',
    'Đỗ Hoà',
    { nameVN: 'Đỗ Hoà', name: 'Do Hoa' },
  ],
  ['a plain copy of nothing', visited('text', { ref_Name: 'nameVN' }), 'A', '', { nameVN: '', name: null }],
  ['the 11th digit', visited('phone'), '0901234567', '090-1234-5678', { key: '09012345678' }],
  ['the 12th digit', visited('phone'), '09012345678', '090123456789', { key: '09012345678' }],
  ['12 digits at once', visited('phone'), null, '090123456789', { key: '090123456789' }],
  ['a choice', visited('selected'), '0', { code: 2 }, { key: 2 }],
  ['the same choice again', visited('selected'), '2', { code: 2 }, { key: 0 }],
  [
    'the 11th digit of a store in charge',
    managed({ ref_Code: 'phone1', textValue: '1' }),
    '0901234567',
    '09012345678',
    { phone1: '0901234567' },
  ],
  ['the first flag', managed({ numberValue: 1, textValue: 1 }), null, '12a', { key: 12 }],
  ['no flag', managed({ textValue: 0 }), 0, true, { key: 1 }],
])('%s', (_, field, held, entry, written) => {
  expect((asked(field, held) as Typed).write(entry)).toEqual(written);
});

test.each([
  [null, null],
  ['', null],
  [0, false],
  ['0', false],
  ['1', true],
])('a yes-no question with %j shows %j', (held, shown) => {
  expect(asked(managed({}), held)).toMatchObject({ kind: 'yesNo', value: shown });
});

test('the length of a phone number may come as a text', () =>
  expect(asked(visited('phone', { numberValue: '11' }), null)).toMatchObject({ maxLength: 11 }));

test('a field of an unknown kind has no question', () => expect(asked(visited('map'), 1)).toBeUndefined());
