import { fittedSize } from './fitted';

test.each<[string, number, boolean]>([
  ['128', 80, false],
  ['1,250,000,000', 80, true],
  // These may break.
  ['Thành tiền: 1,250,000', 80, false],
  ['1,250,000/\u200b2,000,000', 80, false],
  ['', 80, false],
  // A non-breaking space keeps an amount and its unit together.
  ['1,250.75\u00a0M', 60, true],
])('"%s" in a width of %i points gets a smaller font: %s', (text, width, isSmaller) => {
  const size = fittedSize(text, 12, width);
  expect(size < 12).toBe(isSmaller);
  // The width of bold digits, with some room for users who have set a larger font.
  const longest = Math.max(...text.split(/[\s\u200b]/).map((word) => word.replace(/\D/g, '').length));
  expect(longest * size * 0.58 * 1.15).toBeLessThanOrEqual(width);
});

test.each([
  ['Standee_Tivi_QLED_75inch', 12],
  ['1,250,000,000,000', 9],
])('product names keep their font size, and no font is too small to be read: "%s"', (text, size) => {
  expect(fittedSize(text, 12, 40)).toBe(size);
});

test('a word gets a smaller font before it breaks', () => {
  const size = fittedSize('Miền Trung', 14, 40);
  expect(size).toBeLessThan(14);
  expect(size).toBeGreaterThan(9);
  expect(fittedSize('Máy giặt WW90T634DLN', 17, 104)).toBe(17);
});
