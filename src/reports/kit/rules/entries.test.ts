import { firstStop } from '@/core/checks/checks';
import { gapsAreExplained, isEntered, type ListInput, type ListNote, notesHold, numbersHold } from './entries';
import { eachRow, type RowRule } from './rows';

const inputs: ListInput[] = [
  { id: 1, name: 'Số lượng', displayType: 'count', isRequired: '1', isZero: 1, min: 0, max: 100 },
  { id: 2, name: 'Giá', displayType: 'price' },
  { id: 3, name: 'Thưởng', displayType: 'bonus', min: '500', max: '' },
];
const notes: ListNote[] = [
  { name: 'Lý do', noteType: 'reason', subCode: '2' },
  { name: 'Ghi chú', noteType: 'comment', isRequired: 1 },
];
const say = (what: string) => (entry: { name: string }) => ({ text: `${what} ${entry.name}` });

test.each([
  [{}, false],
  [{ price: 0, comment: '' }, false],
  [{ price: 'null', reason: 'null' }, false],
  [{ count: 0 }, true],
  [{ price: 1 }, true],
  [{ comment: 'x' }, true],
])('%j counts as entered: %s', (row, is) => expect(isEntered(inputs, notes)(row)).toBe(is));

const rules: Record<string, RowRule<object>> = {
  numbers: numbersHold(inputs, { missing: say('no'), wrong: say('wrong') }),
  notes: notesHold(notes, { missing: say('no'), short: say('short') }),
  'notes of any length': notesHold(notes, { missing: say('no') }),
  explanations: gapsAreExplained(inputs, notes, say('no')),
};

test.each<[rule: string, row: object, text?: string, field?: string]>([
  ['numbers', { price: 2000 }, 'no Số lượng', 'count'],
  ['numbers', { count: 0, price: 2500, bonus: 1500 }],
  ['numbers', { count: 101 }, 'wrong Số lượng', 'count'],
  ['numbers', { count: 1, price: 999 }, 'wrong Giá', 'price'],
  ['numbers', { count: 1, price: 0 }, 'wrong Giá', 'price'],
  ['numbers', { count: 1, price: 1000.5 }, 'wrong Giá', 'price'],
  ['numbers', { count: 1, bonus: 750 }, 'wrong Thưởng', 'bonus'],
  ['numbers', { count: 1, bonus: 2_000_000_000 }, 'wrong Thưởng', 'bonus'],
  ['notes', { reason: 'cũ' }, 'short Lý do', 'reason'],
  ['notes', { reason: 'đã cũ' }, 'no Ghi chú', 'comment'],
  ['notes of any length', { reason: 'cũ', comment: 'x' }],
  ['explanations', { price: 0 }, 'no Lý do', 'reason'],
  ['explanations', { price: null, reason: 'hết hàng' }],
  ['explanations', { price: 1 }],
])('checking the %s of %j: %s', async (rule, row, ...[text, field]) => {
  const stop = await firstStop([eachRow(rules[rule] ?? false)], { rows: [row] });
  expect(stop).toEqual(text && { text, by: 'toast', at: { row, field } });
});
