import { ConvertToInt } from './earlier';
import { formatByTemplate, formatNumber, isFloat, isNotInteger, isValid, toCurrency } from './numbers';

test.each([
  [1234567, '1,234,567'],
  ['1,234,567', '1,234,567'],
  ['1 234', '1,234'],
  [123, '123'],
  [-123456, '-123,456'],
  [1234.5678, '1,234.5678'],
  [0, ''],
  [null, ''],
  [Number.NaN, ''],
])('%p is written %j', (value, text) => {
  expect(formatNumber(value, ',')).toBe(text);
});

test.each([
  ['1.500.000 ₫', '1,500,000'],
  [990, '990'],
  [0, ''],
  ['đồng', ''],
  [undefined, ''],
])('%p as money is %j', (value, text) => {
  expect(toCurrency(value)).toBe(text);
});

test('digits fill a template as far as they go', () => {
  expect(formatByTemplate(123456)).toBe('123 456');
  expect(formatByTemplate('12-34')).toBe('123 4');
  expect(formatByTemplate('123')).toBe('123');
  expect(formatByTemplate('1234', 'none')).toBe('');
});

test('integers, fractions and missing values are recognised', () => {
  expect([5, 0, '12', '-3'].filter(isNotInteger)).toEqual([]);
  expect([null, '', 1.5, '1.5', '5a', Number.NaN].filter((value) => !isNotInteger(value))).toEqual([]);
  expect([0, 'a', ' '].filter((value) => !isValid(value))).toEqual([]);
  expect([null, undefined, ''].filter(isValid)).toEqual([]);
  expect([1.5, 2, Number.NaN, '1.5'].filter(isFloat)).toEqual([1.5]);
  expect(ConvertToInt('1,500.9 kg')).toBe(1500);
  expect(ConvertToInt('kg')).toBeNaN();
});
