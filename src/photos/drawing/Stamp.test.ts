/*
 * Checks the lines of the stamp and how long texts break into rows.
 */
import { stampLines, wrapped } from './Stamp';

test.each([
  [{ address: '12 Lê Lợi', shopName: 'Minh Anh', shopCode: 's5' }, ['12 Lê Lợi', 'Minh Anh [S5]']],
  [{ address: '', shopName: null, shopCode: 's5' }, [' [S5]']],
  [{}, []],
])('the stamp of %j says %j', (texts, lines) => {
  expect(stampLines(texts)).toEqual(lines);
});

// "12 Nguyễn" has 9 letters and " Huệ" would make 13; "Huệ Quận 1" fits with exactly 10.
test('a long text is broken into rows, and a long word gets a row of its own', () => {
  expect(wrapped('12 Nguyễn Huệ Quận 1', 10)).toEqual(['12 Nguyễn', 'Huệ Quận 1']);
  expect(wrapped('a bbbbbbbbbbbb c', 5)).toEqual(['a', 'bbbbbbbbbbbb', 'c']);
});
