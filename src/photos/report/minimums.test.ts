import { groupsOf, photoSettings, typeOf } from './groups';
import { askFor, missingPhotos } from './minimums';

const groups = [
  { code: 'A1', nameVN: 'Kệ', numberIMG: 2 },
  { code: 'B', nameVN: 'Quầy' },
];
/** Photos by type; a "+" stands for one that is sent. */
const taken = (...types: string[]) =>
  types.map((type) => ({ photoType: type.replace('+', ''), dataUpload: type.includes('+') ? 1 : 0 }));

test.each([
  ['nothing is asked for', { image: 0, ImageByList: groups }, taken(), undefined, []],
  ['without a number', { isConstraint: 1, ImageByList: groups }, taken(), undefined, []],
  ['a group is short', { isConstraint: 1, image: 0, ImageByList: groups }, taken('A1+', 'B'), undefined, ['2 Kệ']],
  ['longer types count too', { isConstraint: 1, image: 0, ImageByList: groups }, taken('A1', 'A10'), undefined, []],
  [
    'the groups of a category',
    { isConstraint: 1, image: 0, ImageByList: { TV: groups } },
    taken('A1_TV', 'A1'),
    'TV',
    ['2 Kệ'],
  ],
  ['a category without groups', { isConstraint: 1, image: 0, ImageByList: { TV: groups } }, taken(), 'PC', []],
  ['sent photos do not count', { isConstraint: 1, image: 2 }, taken('A1+', 'B'), undefined, ['2 báo cáo']],
])('missing photos: %s', (_, settings, photos, category, missing) => {
  const asked = missing.map((text) => text.replace(/^(\d+) /, 'Vui lòng chụp $1 tấm hình cho '));
  expect(missingPhotos(settings, photos, category).map((short) => askFor(short))).toEqual(asked);
});

test('groups come from a list or from the list of a category', () => {
  expect(groupsOf({ TV: groups }, 'TV')).toEqual(groups);
  expect(groupsOf(groups, '')).toEqual(groups);
  expect(groupsOf(groups, 'TV')).toEqual([]);
  expect(groupsOf({ TV: groups })).toEqual([]);
  expect(typeOf({ code: 'A1' }, '')).toBe('A1');
  expect(photoSettings({ reportItem: 'https://x.example' })).toEqual({});
});
