import { base64ToUnicode, unicodeToBase64 } from './earlier';
import { finder, phrase, plainFinder, reasonOf, removeAccents, removeVietnameseTones } from './text';

test.each([
  ['  Điện   Máy Hoà Bình ', 'Dien May Hoa Binh'],
  ['ỨNG DỤNG Ỷ lại', 'UNG DUNG Y lai'],
  ['Tiếng Việt'.normalize('NFD'), 'Tieng Viet'],
  ['Ñandú 5% (50")', 'Ñandu 5% (50")'],
  [84, ''],
  [null, ''],
])('%j is %j in plain letters', (text, plain) => {
  expect(removeVietnameseTones(text)).toBe(plain);
});

test.each([
  ['dien may', 'Siêu thị ĐIỆN  MÁY Hòa Bình', true],
  ['Điện máy ', 'dien may xanh', true],
  ['điện', 'Điện Biên'.normalize('NFD'), true],
  ['(55")', 'Tivi 55"', false],
  ['a.c+', 'A.C+ [2]', true],
  ['a.c', 'abc', false],
  ['345', 912345678, true],
  ['null', null, false],
  ['  ', null, true],
])('a search for %j in %j: %s', (search, text, found) => {
  expect(finder(search)('other', text)).toBe(found);
});

test.each([
  ['WOBBLER (', 'Wobbler (giá)', true],
  ['gia', 'Wobbler (giá)', false],
  ['', null, true],
])('a plain search for %j in %j: %s', (search, text, found) => {
  expect(plainFinder(search)(text)).toBe(found);
});

test('accents of any language are removed', () => {
  expect(removeAccents('Đường Ñandú')).toBe('Duong Nandu');
  expect(removeAccents('')).toBeNull();
});

test('Base64 carries Vietnamese letters', () => {
  expect(unicodeToBase64('Hòa')).toBe('SMOyYQ==');
  expect(base64ToUnicode('SMOyYQ==')).toBe('Hòa');
});

test.each([
  [phrase`${'A'} - ${0} (${'x:'})\n`, 'A - 0 (x:)\n'],
  [phrase`${null} - ${''} - ${'A'}`, 'A'],
  [phrase`${'A'} - ${undefined} - ${'B'}/${null}`, 'A - B'],
  [phrase`${null}: chưa chụp hình ${null}!\n${null} (${3})`, 'chưa chụp hình!\n(3)'],
  [phrase`${1}. ${null}: Chưa nhập giá`, '1. Chưa nhập giá'],
  [phrase`Nhân viên (${null}) ${'An'} ở ${null} vừa gửi`, 'Nhân viên An ở vừa gửi'],
  [phrase`Hãng: ${null} - Từ ngày : ${Number.NaN}, đến ${5}`, 'Hãng: Chưa có - Từ ngày : Chưa có, đến 5'],
])('a missing value leaves no trace: %j', (text, expected) => {
  expect(text).toBe(expected);
});

test.each([
  [new Error('Hết phiên'), 'Hết phiên'],
  [Object.assign(new Error('E: No Activity found to'), { code: 'ERR_UNEXPECTED' }), expect.stringMatching(/ứng dụng/)],
  [Object.assign(new Error(), { code: 'ERR_UNKNOWN', message: null }), expect.stringMatching(/^Điện thoại không/)],
  [new TypeError('x is not a function'), expect.stringMatching(/^Điện thoại không/)],
])('users are not told in English: %s', (error, reason) => {
  jest.spyOn(console, 'log').mockReturnValue();
  expect(reasonOf(error)).toEqual(reason);
});
