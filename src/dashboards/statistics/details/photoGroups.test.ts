import { groupDashboardPhotos, photosIn } from './photoGroups';

test('photos are grouped by a value, and each group has the name of its first photo', () => {
  const photos = photosIn(
    JSON.stringify([
      { photoPath: 'a', guiid: '2', photoNote: 'Kệ' },
      { photoPath: 'b', guiid: '1', photoNote: 'Loa' },
      { photoPath: null, guiid: '3' },
      { photoPath: 'c', guiid: '2', photoNote: 'Khác' },
    ]),
  );
  const groups = groupDashboardPhotos(photos, 'guiid', ({ photoNote }) => photoNote);
  expect(groups.map(({ title, photos }) => [title, photos.map(({ photoPath }) => photoPath)])).toEqual([
    ['Kệ', ['a', 'c']],
    ['Loa', ['b']],
  ]);
});
