import type { PhotoInfo } from '@/core/state/types';
import type { StatusIssueItem } from '../issue';
import { phoneAfter, sentPhotos } from './entry';

test.each([
  ['digits with spaces', '', '0500 123.456', '0500123456'],
  ['an eleventh digit', '0500123456', '0500 123 4567', '0500123456'],
  ['a long number pasted into an empty field', '', '02812345678', '02812345678'],
  ['a digit less', '02812345678', '0281234567', '0281234567'],
  ['nothing', '0500123456', '', ''],
])('a phone number after %s', (_, value, text, next) => {
  expect(phoneAfter(value, text)).toBe(next);
});

test('a photo that the server has after a lost answer counts once', () => {
  const photos = ['a.jpg', 'b.jpg'].map((name) => ({ photoDate: 20270101, photoPath: `uploaded/20270101/${name}` }));
  const issue = { imageIssues: JSON.stringify(photos) } as StatusIssueItem;
  const waiting = [{ photoDate: 20270101, photoPath: 'file://Photo/a.jpg' }] as PhotoInfo[];
  expect(sentPhotos(issue, waiting)).toEqual([photos[1]]);
});
