import { chosen, filledUp, type Level, type Region, type Selection, selectionFrom, treeIn } from './regions';

const row = (codes: string, itemName: string, more: object = {}): Region => {
  const [provinceCode = null, districtCode = null, townCode = null] = codes.split(' ').map(Number);
  return { itemName, provinceCode, districtCode, townCode, ...more };
};
const province = (code: string, name: string, area: string) => row(code, name, { provinceName: name, area });
const district = (codes: string, name: string) => row(codes, name, { districtName: name });
const town = (codes: string, name: string, provinceName: string, districtName: string) =>
  row(codes, name, { provinceName, districtName, townName: name });

const none = { itemName: 'Không có', area: 'Nam', provinceCode: null, districtCode: null, townCode: null };
const data = {
  table: ['Nam', 'Bắc'].map((area) => ({ itemName: area, area })),
  table1: [province('79', 'Sài Gòn', 'Nam'), province('1', 'Hà Nội', 'Bắc'), province('74', 'Bình Dương', 'Nam'), none],
  table2: [district('79 760', 'Quận 1'), district('79 761', 'Quận 3'), district('1 2', 'Ba Đình'), none],
  table3: [
    town('79 760 7601', 'Bến Nghé', 'Sài Gòn', 'Quận 1'),
    town('79 761 7611', 'Phường 1', 'Sài Gòn', 'Quận 3'),
    town('1 2 21', 'Kim Mã', 'Hà Nội', 'Ba Đình'),
    none,
  ],
  table4: [
    { regionID: 5, provinceCode: '79', districtCode: null, townCode: null },
    { regionID: 6, provinceCode: '79', districtCode: '760', townCode: '7601' },
    { regionID: 7, provinceCode: 1, districtCode: 2, townCode: 21 },
  ],
};
const tree = treeIn(data);
if (!tree) throw new Error('no tree');

/** The chosen names with the id, and the names that can be chosen. */
const told = ({ value, shown }: Selection) => [
  [value.regionName, value.provinceName, value.districtName, value.townName, value.regionId],
  ...Object.values(shown).map((rows) => rows.map(({ itemName }) => itemName).join()),
];
const all = ['Nam,Bắc', 'Sài Gòn,Hà Nội,Bình Dương,Không có', 'Quận 1,Quận 3,Ba Đình', 'Bến Nghé,Phường 1,Kim Mã'];
const south = 'Sài Gòn,Bình Dương';

test.each<[string, Parameters<typeof selectionFrom>[1], Parameters<typeof selectionFrom>[2], unknown[]]>([
  ['nothing', 0, undefined, [[null, null, null, null, null], ...all]],
  [
    'a ward',
    6,
    undefined,
    [['Nam', 'Sài Gòn', 'Quận 1', 'Bến Nghé', 6], 'Nam,Bắc', south, 'Quận 1,Quận 3', 'Bến Nghé'],
  ],
  ['a province', 5, undefined, [['Nam', 'Sài Gòn', null, null, 5], 'Nam,Bắc', south, 'Quận 1,Quận 3', '']],
  ['no known place', 9, undefined, [[null, null, null, null, 9], 'Nam,Bắc', 'Sài Gòn,Hà Nội,Bình Dương', '', '']],
  [
    'the codes of a form',
    null,
    { provinceCode: 1, districtCode: 2, townCode: null },
    [['Bắc', 'Hà Nội', 'Ba Đình', null, null], 'Nam,Bắc', 'Hà Nội', 'Ba Đình', 'Kim Mã'],
  ],
])('the field begins at %s', (_, regionId, place, expected) => {
  expect(told(selectionFrom(tree, regionId, place))).toEqual(expected);
});

/** Makes some choices. Returns the last value that the form gets, and what the field shows then. */
function choose(start: Selection, choices: [Level, string][]) {
  const lists = { REGION: tree?.table, PROVINCE: tree?.table1, DISTRICT: tree?.table2, TOWN: tree?.table3 };
  let [heard, shown] = [start, start];
  for (const [level, name] of choices) {
    const pressed = lists[level]?.find(({ itemName }) => itemName === name);
    if (!tree || !pressed) throw new Error(name);
    heard = chosen(tree, shown, pressed, level);
    shown = level === 'TOWN' ? filledUp(tree, heard) : heard;
  }
  return [told(heard)[0], told(shown)];
}

test.each<[string, number, [Level, string][], unknown[], unknown[]]>([
  [
    'a ward first',
    0,
    [['TOWN', 'Kim Mã']],
    [null, 'Hà Nội', 'Ba Đình', 'Kim Mã', 7],
    [['Bắc', 'Hà Nội', 'Ba Đình', 'Kim Mã', 7], 'Nam,Bắc', 'Hà Nội', 'Ba Đình', 'Kim Mã'],
  ],
  [
    'a ward that has no id, first',
    0,
    [['TOWN', 'Phường 1']],
    [null, 'Sài Gòn', 'Quận 3', 'Phường 1', null],
    [['Nam', 'Sài Gòn', 'Quận 3', 'Phường 1', null], 'Nam,Bắc', south, 'Quận 1,Quận 3', 'Phường 1'],
  ],
  [
    'a district first',
    0,
    [['DISTRICT', 'Quận 3']],
    ['Nam', 'Sài Gòn', 'Quận 3', null, null],
    [['Nam', 'Sài Gòn', 'Quận 3', null, null], 'Nam,Bắc', 'Sài Gòn', all[2], 'Phường 1'],
  ],
  [
    'another region: the id of the ward stays',
    6,
    [['REGION', 'Bắc']],
    ['Bắc', null, null, null, 6],
    [['Bắc', null, null, null, 6], 'Nam,Bắc', 'Hà Nội', '', ''],
  ],
  [
    'down the levels',
    0,
    [
      ['REGION', 'Nam'],
      ['PROVINCE', 'Sài Gòn'],
      ['DISTRICT', 'Quận 1'],
      ['TOWN', 'Bến Nghé'],
    ],
    ['Nam', 'Sài Gòn', 'Quận 1', 'Bến Nghé', 6],
    [['Nam', 'Sài Gòn', 'Quận 1', 'Bến Nghé', 6], 'Nam,Bắc', south, 'Quận 1,Quận 3', 'Bến Nghé'],
  ],
])('chosen: %s', (_, start, choices, heard, shown) => {
  expect(choose(selectionFrom(tree, start), choices)).toEqual([heard, shown]);
});
