import { demoApp, officeApp } from '@/editions/config';
import { entriesOf } from './entries';

test.each([
  [demoApp, true, [1, 2, 3, 4, 5, 6, 7, 8]],
  [officeApp, true, [1, 2, 4, 6, 7]],
  [officeApp, false, [6]],
])('edition %s, signed in %s', (edition, isSignedIn, ids) => {
  expect(entriesOf(edition, isSignedIn).map(({ id }) => id)).toEqual(ids);
});
