import { percentOf } from './percent';

test.each([
  [3, 0, '0 %', 0, 'danger'],
  [undefined, 100, '0.00 %', 0, 'danger'],
  [59.99, 100, '59.99 %', 59.99, 'danger'],
  [60, 100, '60.00 %', 60, 'warning'],
  [79.99, 100, '79.99 %', 79.99, 'warning'],
  [80, 100, '80.00 %', 80, 'success'],
  [100, 100, '100.00 %', 100, 'success'],
  [150, 100, '100 %', 100, 'success'],
])('%s of %s is %s', (actual, target, text, filled, color) =>
  expect(percentOf(actual, target)).toEqual({ text, filled, color }),
);
