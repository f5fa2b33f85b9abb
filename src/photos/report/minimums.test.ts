import { groupsOf, photoSettings, typeOf } from './groups';
import { askFor, missingPhotos, type PhotoRule } from './minimums';

const groups = [
  { code: 'A1', nameVN: 'Kệ', numberIMG: 2 },
  { code: 'B', nameVN: 'Quầy' },
];
const category = { key: 'TV', name: 'Tivi' };
/** Photos by type; a "+" stands for one that is sent. */
const taken = (...types: string[]) =>
  types.map((type) => ({ photoType: type.replace('+', ''), dataUpload: type.includes('+') ? 1 : 0 }));

test.each<[PhotoRule, string[], missing: string[]]>([
  [{ groups }, ['A1+', 'B'], ['2 Kệ']],
  [{ groups }, ['A1', 'A10'], []],
  [{ groups, category }, ['A1_TV', 'A1'], ['2 Kệ']],
  [{ groups, category, by: 'is' }, ['A1_TV', 'A1_TVX'], ['2 Kệ']],
  [{ least: 2 }, ['A1+', 'B'], []],
  [{ least: 2, isUnsentOnly: true }, ['A1+', 'B'], ['2 báo cáo']],
  [{ least: 2, category }, ['TV', 'STV'], []],
  [{ least: 2, category, by: 'is' }, ['TV', 'STV'], ['2 Tivi']],
  [{ least: 2, category, by: 'begins' }, ['TV_1', 'STV'], ['2 Tivi']],
  [{ least: 2, category, by: 'inGroups' }, ['A_TV', 'B_STV'], ['2 Tivi']],
])('with the rule %j, the photos %j lack %j', (rule, types, missing) => {
  const asked = missing.map((text) => text.replace(/^(\d+) /, 'Vui lòng chụp $1 tấm hình cho '));
  expect(missingPhotos(taken(...types), rule).map(askFor)).toEqual(asked);
});

test('groups come from a list or from the list of a category', () => {
  expect(groupsOf({ TV: groups }, 'TV')).toEqual(groups);
  expect(groupsOf(groups, '')).toEqual(groups);
  expect(groupsOf(groups, 'TV')).toEqual([]);
  expect(groupsOf({ TV: groups })).toEqual([]);
  expect(typeOf({ code: 'A1' }, '')).toBe('A1');
  expect(photoSettings({ reportItem: 'https://x.example' })).toEqual({});
});
