/*
 * Checks that only a number above a positive bound is replaced by the formatted bound, and that
 * other entries stay as typed.
 */
import { bounded } from './ItemInput';

test.each([
  ['450,000', 300_000, '300,000'],
  ['450000', 300_000, '300,000'],
  ['2.000.000', 300_000, '300,000'],
  ['300000', 300_000, '300000'],
  ['', 300_000, ''],
  ['abc', 300_000, 'abc'],
  ['450000', 0, '450000'],
  ['450000', Number.NaN, '450000'],
])('the entry %p with the bound %p becomes %p', (text, bound, kept) => expect(bounded(text, bound)).toBe(kept));
