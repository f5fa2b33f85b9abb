import type { LocalPhoto } from '@/storage/photos/photoReads';
import { libraryGroups } from './libraryGroups';

const photo = (id: number, shopId: number | null, photoDate: number, shopName?: string, shopCode?: string) =>
  ({ id, shopId, photoDate, shopName, shopCode }) as LocalPhoto;

const photos = [
  photo(1, 7, 20270102, undefined, 'S7'),
  photo(2, 7, 20270101, 'Điện máy Minh Anh', 'S7'),
  photo(3, 5, 20270102, undefined, 'S5'),
  photo(4, 0, 20261231),
  photo(5, null, 20261231),
];

test.each([
  // The name of a store may be known from another day only.
  ['shopId', '', ['Điện máy Minh Anh: 1,2', 'S5: 3', 'Khác: 4,5']],
  ['photoDate', '', ['20270102: 1,3', '20270101: 2', '20261231: 4,5']],
  ['photoDate', 'minh anh', ['20270101: 2']],
  ['shopId', '20270102', ['S7: 1', 'S5: 3']],
] as const)('grouped by %s, the search "%s" shows %j', (grouping, search, shown) => {
  const groups = libraryGroups(photos, grouping, search);
  expect(groups.map(({ title, photos }) => `${title}: ${photos.map(({ id }) => id)}`)).toEqual(shown);
});
