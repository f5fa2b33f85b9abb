import { fittedSize } from './fitted';

test.each<[string, number, boolean]>([
  ['128', 80, false],
  ['1,250,000,000', 80, true],
  // These break where they may.
  ['Thành tiền: 1,250,000', 80, false],
  ['1,250,000/\u200b2,000,000', 80, false],
  ['', 80, false],
  // A hard blank keeps an amount and its unit together.
  ['1,250.75\u00a0M', 60, true],
])('"%s" in a place of %i points has smaller letters: %s', (text, width, isSmaller) => {
  const size = fittedSize(text, 12, width);
  expect(size < 12).toBe(isSmaller);
  // Digits of bold letters, and a step for whoever has set larger ones.
  const longest = Math.max(...text.split(/[\s\u200b]/).map((word) => word.replace(/\D/g, '').length));
  expect(longest * size * 0.58 * 1.15).toBeLessThanOrEqual(width);
});

test.each([
  ['Standee_Tivi_QLED_75inch', 12],
  ['1,250,000,000,000', 9],
])('letters that name something stay, and none is too small to be read: "%s"', (text, size) => {
  expect(fittedSize(text, 12, 40)).toBe(size);
});

test('a word has smaller letters before it breaks', () => {
  const size = fittedSize('Miền Trung', 14, 40);
  expect(size).toBeLessThan(14);
  expect(size).toBeGreaterThan(9);
  expect(fittedSize('Máy giặt WW90T634DLN', 17, 104)).toBe(17);
});
