import { decimalIn, oneLess, oneMore, refusalOf, shownDecimal, shownNumber, typedDecimal, typedNumber } from './rules';

test.each([
  [1234, '1,234'],
  [0, '0'],
  ['12', '12'],
  [null, ''],
  [undefined, ''],
  ['abc', ''],
  [Number.NaN, ''],
])('%p is shown as "%s"', (value, text) => expect(shownNumber(value)).toBe(text));

test.each([
  ['1,234', 1234],
  ['12.5', 12],
  ['007', 7],
  ['', null],
  ['-5', null],
  ['x1', null],
  ['1.200.000', 1_200_000],
  ['12.5', 12],
])('"%s" is read as %p', (text, value) => expect(typedNumber(text)).toBe(value));

test.each([
  ['2,5', 2.5],
  ['2.', 2],
  [',5', 0.5],
  ['1000,5', 10_005],
  ['1,2,3', null],
  ['', null],
  ['.', null],
  ['2x', null],
])('the decimal in "%s" is %p', (text, value) => expect(decimalIn(text)).toBe(value));

test.each([
  [2, '2,', '2,'],
  [null, ',', ','],
  [null, '2x', ''],
  [null, '2,', ''],
  [2.5, '', '2.5'],
])('the decimal %p, typed as "%s", shows as "%s"', (value, typed, text) =>
  expect(shownDecimal(value, typed)).toBe(text),
);

test.each(['', '-', '2,5', '.5', '+1.'])('"%s" may become a decimal', (text) =>
  expect(typedDecimal(text, 'old')).toBe(text),
);
test.each(['2x', '1.2.3', '1-'])('"%s" is no decimal', (text) => expect(typedDecimal(text, 'old')).toBe('old'));

test.each([
  [2, 1, 3],
  [1, 0, 2],
  [0, null, 1],
  [-4, null, -3],
  [null, null, 1],
  ['', null, 1],
  ['9', 8, 10],
  [2.7, 1, 3],
  ['abc', null, 1],
])('for %p, one less is %p and one more is %p', (value, less, more) => {
  expect([oneLess(value), oneMore(value)]).toEqual([less, more]);
});

test.each([
  [null, 'empty'],
  [0, undefined],
  [999, 'low'],
  [1250, 'odd'],
  [5000, undefined],
  [9500, 'odd'],
  [10_000, 'high'],
])('the fault of the amount %p is %p', (value, text) => {
  const texts = { empty: { text: 'empty' }, low: { text: 'low' }, odd: { text: 'odd' }, high: { text: 'high' } };
  const rule = { min: 1000, max: 9000, step: 1000, mayBeZero: true, texts };
  expect(refusalOf(value, rule)?.text).toBe(text);
  expect(refusalOf(value, { ...rule, texts: {} })).toBeUndefined();
});
