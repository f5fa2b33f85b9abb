import type { MessageRow } from '@/core/messages/store';

// The list compares dates with the day on which the application was started.
jest.useFakeTimers({ now: new Date(2030, 4, 31, 10) });
const { isListed, kindsOf, postedAt }: typeof import('./list') = require('./list');

const row = (values: Partial<MessageRow>) => values as MessageRow;

test.each([
  ['unread and old', { createdDate: '2029-01-01T00:00:00', seen: 0 }, true],
  ['read, three months ago', { createdDate: '2030-02-28T00:00:00', seen: 1 }, true],
  ['read, a day older', { createdDate: '2030-02-27T23:59:59', seen: 1 }, false],
  ['read, without a date', { createdDate: null, seen: 1 }, true],
])('a message %s: %#', (_, values, listed) => expect(isListed(row(values))).toBe(listed));

test('kinds are in the order of their newest message', () => {
  const kinds = kindsOf(['Display', 'InApp', 'Display'].map((typeReport, id) => row({ id, typeReport })));
  expect(kinds.map(({ title, count }) => [title, count])).toEqual([
    ['Display', 2],
    ['InApp', 1],
  ]);
});

test('messages of today show the time, older ones the date', () => {
  expect(['2030-05-31T08:05:00', '2030-05-30T23:59:00', null].map(postedAt)).toEqual(['08:05', '30/Th05/30', '']);
});
