import { contactText, rowsOf } from './contactRows';
import { dayIn, digitsOf, partsOf, typedIn } from './typed';

const phone = { lengths: Array(10).fill(1), fixed: 1 };
const date = { lengths: [2, 2, 4], fixed: 0 };
const number = digitsOf('0500000101');

test.each([
  ['a digit in an empty box', phone, digitsOf(''), 1, '9', true, '09', 2],
  ['a digit behind the one that stood there', phone, number, 1, '59', true, '0900000101', 2],
  ['a digit before it', phone, number, 1, '95', true, '0900000101', 2],
  ['the same digit once more', phone, number, 1, '55', true, '0500000101', 2],
  ['digits that come before the cursor moves on', phone, digitsOf('09'), 1, '912', false, '0912', 4],
  ['a whole number', phone, number, 4, '+84 912 345 678', true, '0912345678', 10],
  ['the last digit', phone, number, 9, '7', true, '0500000107', 10],
  ['an emptied box', phone, number, 5, '', true, '050000101', 4],
  ['an emptied first box', phone, number, 1, '', true, '000000101', 1],
  ['half a day', date, ['', '', ''], 0, '1', true, '1', 0],
  ['a day', date, ['1', '', ''], 0, '15', false, '15', 1],
  ['the next part in a hurry', date, ['15', '', ''], 0, '150', false, '150', 1],
  ['another month', date, ['15', '08', '2021'], 1, '081', true, '1512021', 1],
  ['a day inside of another', date, ['12', '05', '1998'], 0, '132', true, '3051998', 0],
  ['a year inside of another', date, ['12', '05', '1998'], 2, '19298', true, '12052', 2],
  ['a whole date', date, ['', '', ''], 0, '15082021', true, '15082021', 3],
  ['an emptied month', date, ['15', '08', '2021'], 1, '', true, '152021', 1],
])('%s', (_, { lengths, fixed }, boxes, index, text, isFirst, joined, next) => {
  const typed = typedIn(boxes, { lengths, index, text, isFirst }, fixed);
  expect([typed.boxes.join(''), typed.next]).toEqual([joined, next]);
});

test.each(['0912345678', '0912 345 678', '+84 912 345 678', '912345678'])('the boxes hold all of %s', (number) =>
  expect(digitsOf(number).join('')).toBe('0912345678'),
);

test.each([
  ['31/04/2027', null],
  ['29/02/2028', '29/02/2028'],
  ['29/02/2027', null],
  ['1/04/2027', undefined],
])('the day %s is kept as %s', (day, kept) => expect(dayIn(day.split('/'))).toBe(kept));

test('a date in another format leaves the boxes empty', () => {
  expect(partsOf('2027-01-31')).toEqual(['', '', '']);
});

test('a contact is kept with each of its numbers, and found by them with and without blanks', () => {
  const contacts = [
    { id: '1', name: 'Hùng', numbers: ['0500 111 222', '0500 333'] },
    { id: '2', name: '', numbers: [] },
    { id: '3', name: 'Đặng', numbers: ['1'] },
  ];
  const rows = rowsOf(contacts);
  expect(rows.map(({ name }) => name)).toEqual(['Đặng', 'Hùng', 'No Name']);
  expect(rows[1]).toMatchObject({ note: '0500 111 222\n0500 333', plain: '0500111222\n0500333' });
  expect(rows.map(contactText)).toEqual(['Đặng - 1', 'Hùng - 0500111222,Hùng - 0500333', '']);
});
