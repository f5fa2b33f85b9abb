import { type Region, treeIn } from '../regions/regions';
import { faults } from './faults';
import { choice, type Facts, firstOpen, withCodes } from './place';

const region = (itemName: string, provinceCode: number, districtCode?: number, townCode?: number): Region => ({
  itemName,
  provinceCode,
  districtCode,
  townCode,
});
const tree = treeIn({
  table1: [region('Hà Nội', 1), region('Huế', 46)],
  table2: [region('Ba Đình', 1, 2), region('Phú Xuân', 46, 474)],
  table3: [region('Phường Kim Mã', 1, 2, 21)],
});
if (!tree) throw new Error('no tree');

test.each<[Facts, unknown[]]>([
  [{ province: 'Hà Nội', district: 'Ba Đình', town: 'Phường Kim Mã' }, [1, 2, 21]],
  [{ province: 'Hà Nội', district: 'ba đình', town: 'Phường Kim Mã' }, [1, null, null]],
  [{ province: 'Huế', district: 'Ba Đình', town: null }, [46, null, null]],
  [{ province: 'null' }, [null, null, null]],
])('%j has the codes %j', (store, codes) => {
  const { provinceCode, districtCode, townCode } = withCodes(tree, store);
  expect([provinceCode, districtCode, townCode]).toEqual(codes);
});

test('a choice clears the parts below it, and keeps the spelling that the store had', () => {
  const received = { province: 'HÀ NỘI', district: 'Hoàn Kiếm' };
  const store: Facts = { ...received, districtCode: 5, town: 'Phường Hàng Bạc', townCode: 51, townType: 'Phường' };
  const moved = { ...store, ...choice(received, 'province', region('Hà Nội', 1)) };
  expect(moved).toEqual({
    province: 'HÀ NỘI',
    provinceCode: 1,
    district: null,
    districtCode: null,
    town: null,
    townCode: null,
  });
  expect(firstOpen(moved, 'town')).toBe('district');
  expect(choice(received, 'town', region('Phường Kim Mã', 1, 2, 21))).toEqual({
    town: 'Phường Kim Mã',
    townCode: 21,
    townType: 'Phường',
  });
});

test.each([
  ['email', 'a b', 'Email không được nhập khoảng trắng!'],
  ['email', 'ab', 'Email không đúng định dạng !'],
  ['email', 'a@b', false],
  ['email', '', ''],
  ['phone', '0901', 'Số điện thoại không đúng định dạng'],
  ['phone', '0901 234 567', false],
] as const)('%s "%s"', (field, text, fault) => expect(faults[field](text)).toBe(fault));
