import { rowsOf } from './messages/body';
import { amountOf, contactOf, linesOf } from './payslip';

test.each([
  [1000000, '1,000,000'],
  [0, '0'],
  ['0', '0'],
  ['26 ngày', '26 ngày'],
  [undefined, ''],
  [{ a: 1 }, ''],
])('%j is written %j', (value, text) => expect(amountOf(value)).toBe(text));

test('a line with an empty value is left out, and one without a value counts as 0', () => {
  const values = [null, '', 0, false, [], '0', undefined, 5000];
  const lines = JSON.stringify(values.map((value, index) => ({ name: index, value })));
  expect(linesOf(lines).map(({ name, amount }) => [name, amount])).toEqual([
    [5, '0'],
    [6, '0'],
    [7, '5,000'],
  ]);
});

test.each([undefined, null, '', 'null', '{"name":"a"}', '[]'])('%j has no lines', (text) => {
  expect(linesOf(text)).toEqual([]);
});

test.each([
  ['Chị Lan (0500000900)', 'Chị Lan ', '0500000900'],
  ['Phòng Tiền lương', 'Phòng Tiền lương', ''],
  [undefined, '', ''],
])('%j names %j at %j', (footer, label, phone) => expect(contactOf(footer)).toEqual({ label, phone }));

test('the text of a message is read as a table', () => {
  expect(rowsOf('Lương<p>8,000,000<p>x</br><b>Hết</b>')).toEqual([
    { label: 'Lương', value: '8,000,000' },
    { label: '<b>Hết</b>', value: '' },
  ]);
});
